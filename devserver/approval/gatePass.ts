/*
 * Serves gate passes and moves them through their approvals. A pass carries a numeric state, kept
 * as text, and `decide` lets it go one step up or five up, which means cancelled at that step.
 * `passWaitsFor` and `decide` ask for the same right, the one numbered like the current state.
 * Stored passes are changed in place, and `named` adds the state's name to a copy for the reply.
 */
import type * as app from '@/features/approval/gatePass/requests';

import { type Area, type ReplyTo, shared } from '../area';
import { branches, items, type Person, storekeeper } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { mayDecide, noRight, signer } from './signers';

/**
 * The position is the state. The names are ordered so that the cancellation of a step lies five
 * after it: from 1, approval leads to 2 and cancellation to 6.
 */
const STATES = [
  'Đang lập',
  'Trình duyệt',
  'KTT CN duyệt',
  'GĐ CN duyệt',
  'LĐ Công ty duyệt',
  'Người lập hủy duyệt',
  'KTT CN hủy duyệt',
  'GĐ CN hủy duyệt',
  'LĐ Công ty hủy duyệt',
];

const linesOf = (number: number) =>
  times(1 + (number % 4), line => {
    // The customer comes from the item itself, so the two always match. Pass 3 has four lines of
    // 40, 80, 120 and 160, and its total of 400 is added up from this same function.
    const { maHang, tenKhachHang: khachHang } = pick(items, number + line);
    return { maHang, khachHang, soLuong: 40 * line, ngay: day(-Math.floor(number / 3)) };
  });

const gatePass = (number: number) => {
  const state = [1, 0, 2, 3, 1, 4, 6][number % 7];
  const branch = pick(branches, number);
  // States above 4 are cancellations and show no signer from level 2 on. Pass 3 is in state 3 and
  // has signers 2 and 3 but not 4.
  const signed = (level: number) => (state >= level && state <= 4 ? signer(level - 1, number).hoTen : null);
  return {
    id_PhieuXuat_RaCong: number,
    so_PhieuXuatChiTiet: `PXRC-${String(number).padStart(4, '0')}`,
    nhom: pick(['Thành phẩm', 'Phụ liệu', 'Máy móc'], number),
    maCN: branch.maCN,
    tenChiNhanh: branch.tenCN,
    ngayLap: day(-Math.floor(number / 3)),
    soLuong_Xuat: linesOf(number).reduce((sum, { soLuong }) => sum + soLuong, 0),
    id_TrangThai: String(state),
    tenNguoiLap: storekeeper(number).hoTen,
    nguoiDuyet1: state > 0 ? storekeeper(number).hoTen : null,
    nguoiDuyet2: signed(2),
    nguoiDuyet3: signed(3),
    nguoiDuyet4: signed(4),
  };
};

export const gatePassesOf = shared(() =>
  records(times(64, gatePass), 'id_PhieuXuat_RaCong', 'RC_404', 'Không tìm thấy phiếu ra cổng'),
);

/** Whether a pass waits for the signature of a person. */
export const passWaitsFor = ({ id_TrangThai }: ReturnType<typeof gatePass>, user: Person) =>
  ['1', '2', '3'].includes(id_TrangThai) && mayDecide(user, Number(id_TrangThai));

export const gatePasses: Area = accounts => {
  const held = gatePassesOf(accounts);
  const named = (pass: (typeof held.all)[number]) => ({
    ...pass,
    trangThai: STATES[Number(pass.id_TrangThai)],
  });

  const decide = (id: string, next: number, user: Person) => {
    const pass = held.find(id);
    const state = Number(pass.id_TrangThai);
    // State 4 and the cancelled ones are final. `next` is compared strictly, so it has to arrive
    // as a number: the text "2" is refused like a wrong step.
    if (state > 3 || (next !== state + 1 && next !== state + 5)) {
      throw new Refusal(409, 'RC_409', 'Phiếu đã được xử lý, vui lòng tải lại');
    }
    if (!mayDecide(user, state)) return noRight;
    pass.id_TrangThai = String(next);
    // The signer's field is numbered after the state reached, so approval from state 1 fills
    // `nguoiDuyet2`. A cancellation fills no name and keeps the earlier ones.
    if (next === state + 1) pass[`nguoiDuyet${next}` as 'nguoiDuyet1'] = user.hoTen;
    return { code: 200, message: next > 4 ? 'Đã hủy duyệt phiếu' : 'Duyệt phiếu thành công' };
  };

  // The list uses -1 as its neutral state, because 0 is a real one. The branch code is needed for
  // the filter and is dropped from the list rows afterwards.
  return {
    routes: {
      'GET /zund/api/approval/cat-ra-cong': ({ query }): ReplyTo<typeof app.getListPhieuXuatRaCong> => ({
        listChiNhanh: [{ maCN: '00', tenCN: 'Tất cả' }, ...branches],
        result: held
          .page(query, 50, pass => [
            passes(query.maCN, pass.maCN, '00'),
            passes(query.trangThai, pass.id_TrangThai, '-1'),
            matchesSearch(query.search, pass.so_PhieuXuatChiTiet, pass.tenNguoiLap),
          ])
          .map(named)
          .map(({ maCN: _, ...pass }) => pass),
      }),
      'GET /zund/api/approval/cat-ra-cong/:id': ({
        params,
      }): ReplyTo<typeof app.getPhieuXuatRaCongDetail> => ({
        result: named(held.find(params.id)),
        listPhieuXuat_ChiTiet: linesOf(Number(params.id)),
      }),
      'PUT /zund/api/approval/cat-ra-cong/:id': ({ params, body }, user) =>
        decide(params.id, body.trangThai, user),
    },
  };
};
