/*
 * Builds 64 gate passes when `gatePasses` is called and serves them from its closure, so decisions
 * last as long as the returned routes. The list filters and pages them, `find` looks one up for
 * the detail and for `decide`, and `decide` checks step and right before it writes. `named` adds
 * the readable state on the way out, and the stored pass keeps just the number.
 */
import type { Part, Person } from '../company';
import { branches, customers, day, found, items, page, passes, people, pick, times } from '../demo';
import { Refusal } from '../http';
import { mayDecide, noRight } from './signers';

/**
 * Indexed by `id_TrangThai`; 0 to 4 are the normal course and 5 to 8 the cancellations, so
 * inserting a name would shift the arithmetic in `decide`.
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

const gatePass = (number: number) => {
  // Seven demo states in turn: pass 1 is still being drawn up, pass 5 is fully approved and pass 6
  // is cancelled. The signer fields below follow from the state, so pass 5 has all four.
  const state = [1, 0, 2, 3, 1, 4, 6][number % 7];
  const branch = pick(branches, number);
  return {
    id_PhieuXuat_RaCong: number,
    so_PhieuXuatChiTiet: `PXRC-${String(number).padStart(4, '0')}`,
    nhom: pick(['Thành phẩm', 'Phụ liệu', 'Máy móc'], number),
    maCN: branch.maCN,
    tenChiNhanh: branch.tenCN,
    ngayLap: day(-Math.floor(number / 3)),
    soLuong_Xuat: 120 * number,
    id_TrangThai: String(state),
    tenNguoiLap: pick(people, number),
    nguoiDuyet1: state > 0 ? pick(people, number) : null,
    nguoiDuyet2: state === 2 || state === 3 || state === 4 ? pick(people, number + 1) : null,
    nguoiDuyet3: state === 3 || state === 4 ? pick(people, number + 2) : null,
    nguoiDuyet4: state === 4 ? pick(people, number + 3) : null,
  };
};

/**
 * Gives 1 to 4 lines that depend on the number alone, so they needn't be stored. Pass 2 has three,
 * with 40, 80 and 120 pieces.
 */
const lines = (number: number) =>
  times(1 + (number % 4), line => ({
    maHang: pick(items, number + line),
    khachHang: pick(customers, line),
    soLuong: 40 * line,
    ngay: day(-number),
  }));

export function gatePasses(): Part {
  const all = times(64, gatePass);
  const named = (pass: (typeof all)[number]) => ({ ...pass, trangThai: STATES[Number(pass.id_TrangThai)] });
  const find = (id: string) => {
    // Ids are compared as text, since the one in the path is text: "7" finds pass 7 and "07" finds
    // nothing.
    const pass = all.find(({ id_PhieuXuat_RaCong }) => String(id_PhieuXuat_RaCong) === id);
    if (!pass) throw new Refusal(404, 'RC_404', 'Không tìm thấy phiếu ra cổng');
    return pass;
  };

  const decide = (id: string, next: number, user: Person) => {
    const pass = find(id);
    const state = Number(pass.id_TrangThai);
    // From state 2 just 3 and 7 are accepted. A second click on the same approval sends 3 again
    // when the state is already 3, and gets the 409.
    if (state > 3 || (next !== state + 1 && next !== state + 5)) {
      throw new Refusal(409, 'RC_409', 'Phiếu đã được xử lý, vui lòng tải lại');
    }
    if (!mayDecide(user, state)) return noRight;
    pass.id_TrangThai = String(next);
    // Runs for approvals alone; from state 2 it fills `nguoiDuyet3`.
    if (next === state + 1) pass[`nguoiDuyet${next}` as 'nguoiDuyet1'] = `${user.hoDem} ${user.ten}`;
    return { code: 200, message: next > 4 ? 'Đã hủy duyệt phiếu' : 'Duyệt phiếu thành công' };
  };

  // Passes are filtered before paging, so pages of 50 count matches only. In the detail reply
  // `find` runs first, and an unknown id ends in a 404 before any lines are made.
  return {
    routes: {
      'GET /zund/api/approval/cat-ra-cong': ({ query }) => ({
        listChiNhanh: [{ maCN: '00', tenCN: 'Tất cả' }, ...branches],
        result: page(
          all.filter(
            pass =>
              passes(query.maCN, pass.maCN, '00') &&
              passes(query.trangThai, pass.id_TrangThai, '-1') &&
              found(query.search, pass.so_PhieuXuatChiTiet, pass.tenNguoiLap),
          ),
          query,
          50,
        ).map(named),
      }),
      'GET /zund/api/approval/cat-ra-cong/:id': ({ params }) => ({
        result: named(find(params.id)),
        listPhieuXuat_ChiTiet: lines(Number(params.id)),
      }),
      'PUT /zund/api/approval/cat-ra-cong/:id': ({ params, body }, user) =>
        decide(params.id, body.trangThai, user),
    },
  };
}
