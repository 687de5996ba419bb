/*
 * Generates export bills and serves their list, their details and the confirmations by five levels
 * in a fixed order. The number of signatures on a bill is its progress: it selects the next level,
 * the action that is accepted and the right that is needed. `decide` adds signatures or cancels,
 * and `shown` derives the display texts from the same state. The goods on a bill aren't stored but
 * computed from its number for each reply.
 */
import type * as app from '@/features/approval/pxd/requests';

import type { Area, ReplyTo } from '../area';
import { branches, items, type Person, storekeeper } from '../company';
import { day, pick, times } from '../demo';
import { groups } from '../device/catalogue';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { mayDecide, noRight, signer } from './signers';

/**
 * In signing order: the action that confirms a level, and the title shown for it. The index equals
 * the number of signatures before that level, so reordering changes who signs when.
 */
const levels = [
  ['tpXacNhan', 'TPCN'],
  ['kttXacNhan', 'KTT CN'],
  ['gdcnXacNhan', 'GĐCN'],
  ['vpctXacNhan', 'VPCT'],
  ['ptgdXacNhan', 'PTGĐ'],
];

const DRAFT = 0;
const WAITING = 1;
const APPROVED = 2;
const CANCELLED = 3;
const SHIPPED = 5;
/**
 * Indexed by status, so the position of each text matters. Status 4 has a text but no constant.
 */
const STATES = ['Đang lập', 'Trình duyệt', 'Đã duyệt', 'Đã hủy', 'Đang xuất kho', 'Đã xuất kho'];

/**
 * A bill's `kind` is the index in this list, while the list endpoint's filter compares with the
 * index plus 1 and uses 0 for all kinds.
 */
const kinds = [
  { name: 'Vật tư', unit: 'Cuộn', goods: ['Chỉ may 40/2', 'Vải lót', 'Dây kéo 18 cm'] },
  {
    name: 'Thành phẩm',
    unit: 'Cái',
    goods: [...new Set(items.map(({ tenKieuDangSanPham }) => tenKieuDangSanPham))],
  },
  { name: 'Thiết bị', unit: 'Bộ', goods: groups.map(({ tenNhomTaiSan }) => tenNhomTaiSan) },
];

/** Progress of the bills: number of levels that have confirmed, and the status. */
const stages = [
  [1, WAITING],
  [2, WAITING],
  [0, WAITING],
  [5, APPROVED],
  [3, WAITING],
  [2, CANCELLED],
  [4, WAITING],
  [0, DRAFT],
  [5, SHIPPED],
];

function bill(number: number) {
  // Signatures and status come as a pair, because they depend on each other: a waiting bill must
  // have fewer than five signatures.
  const [confirmed, trangThai] = pick(stages, number - 1);
  const branch = pick(branches, number);
  return {
    id_PhieuXuat: number,
    soPhieuXuat: `PXĐ-${String(number).padStart(4, '0')}`,
    maCN: branch.maCN,
    kind: number % 3,
    lyDoXuat: pick(['Cấp bổ sung cho chuyền may', 'Trả hàng gia công', 'Chuyển sang xưởng mới'], number),
    ngayXuat: day(-Math.floor(number / 3)),
    xuatTaiKho: `Kho ${branch.tenCN}`,
    diaDiem: pick(branches, number + 1).tenCN,
    nguoiNhanHang: storekeeper(number + 1).hoTen,
    diaChi_BoPhan: null,
    tenDayDu_Lap: storekeeper(number).hoTen,
    trangThai,
    signatures: levels.slice(0, confirmed).map((_, index) => ({
      tenDayDu: signer(index, number).hoTen,
      ngay_PheDuyet: day(-Math.floor(number / 3) - 1, 8 + index),
    })),
  };
}
type Bill = ReturnType<typeof bill>;

function shown({ signatures, kind, ...bill }: Bill) {
  // Undefined once all five levels have signed. It is only read for waiting bills, and `decide`
  // ends the waiting status with the fifth signature.
  const next = levels[signatures.length];
  return {
    ...bill,
    ten_LoaiPhieuXuat: kinds[kind].name,
    tenTrangThai: STATES[bill.trangThai],
    stt_PheDuyet: String(signatures.length),
    tenPheDuyet: bill.trangThai === WAITING ? `Chờ ${next[1]} duyệt` : STATES[bill.trangThai],
  };
}

const lines = ({ id_PhieuXuat: number, kind }: Bill) =>
  times(2 + (number % 4), line => {
    const soLuong_YeuCau = 350 * line + 20 * number;
    // Every third line has no price, and the `&&` below then passes the null on as the amount.
    const donGia = line % 3 ? 12_500 * line : null;
    return {
      noiDung: pick(kinds[kind].goods, number + line),
      donViTinh: kinds[kind].unit,
      soLuong_YeuCau,
      soLuong_ThucXuat: line % 2 ? soLuong_YeuCau : null,
      maSo: `${kinds[kind].name[0]}${1000 + line}`,
      donGia,
      thanhTien: donGia && donGia * soLuong_YeuCau,
    };
  });

function decide(bill: Bill, action: string, user: Person) {
  const next = bill.signatures.length;
  // The status is checked first, since a bill with five signatures has no next level to look up.
  // The action must name exactly the next level, so confirming the same level twice gives a 409.
  if (bill.trangThai !== WAITING || (action !== 'huyDuyet' && action !== levels[next][0]))
    throw new Refusal(409, 'PXD_409', 'Phiếu đã được xử lý, vui lòng tải lại');
  // Levels 0 and 1 are open to a chief accountant, the other three only to the director.
  // Cancelling needs the same right as signing the next level.
  if (!mayDecide(user, next)) return noRight;
  if (action === 'huyDuyet') {
    // Signatures that were already given stay on the cancelled bill.
    bill.trangThai = CANCELLED;
    return { code: 200, message: 'Đã hủy duyệt phiếu' };
  }
  bill.signatures.push({
    tenDayDu: user.hoTen,
    ngay_PheDuyet: new Date().toISOString(),
  });
  // The last level's signature also approves the bill; no other call does this.
  if (bill.signatures.length === levels.length) bill.trangThai = APPROVED;
  return { code: 200, message: 'Xác nhận phiếu thành công' };
}

export const pxd: Area = () => {
  const bills = records(times(70, bill), 'id_PhieuXuat', 'PXD_404', 'Không tìm thấy phiếu xuất');
  return {
    routes: {
      'GET /zund/api/approval/pxd': ({ query }): ReplyTo<typeof app.getListPXD_ExportBillStart> => ({
        listChiNhanh: [{ maCN: '00', tenCN: 'Tất cả' }, ...branches],
        result: bills
          .page(query, 30, bill => [
            passes(query.maCN, bill.maCN, '00'),
            passes(query.id_LoaiPhieuXuat, bill.kind + 1, '0'),
            passes(query.trangThai, bill.trangThai === WAITING && bill.signatures.length, '-1'),
            matchesSearch(query.search, bill.soPhieuXuat, bill.lyDoXuat),
          ])
          .map(shown)
          .map(({ id_PhieuXuat, soPhieuXuat, lyDoXuat, tenPheDuyet, ngayXuat }) => ({
            id_PhieuXuat,
            soPhieuXuat,
            lyDoXuat,
            tenPheDuyet,
            ngayXuat,
          })),
      }),
      'GET /zund/api/approval/pxd/:id': ({ params }): ReplyTo<typeof app.getPXD_ExportBillDetail> => {
        const bill = bills.find(params.id);
        // Takes the ID and the branch code out of the reply. The list of approvals below has an
        // entry for each level, with nulls where nobody has signed yet.
        const { id_PhieuXuat: _id, maCN: _code, ...result } = shown(bill);
        return {
          result,
          listChiTiet: lines(bill),
          listPheDuyet: levels.map(([, tenChucVu], index) => ({
            tenChucVu,
            ...(bill.signatures[index] ?? { tenDayDu: null, ngay_PheDuyet: null }),
          })),
        };
      },
      'PUT /zund/api/approval/pxd/:id': ({ params, body }, user) =>
        decide(bills.find(params.id), body.action, user),
    },
  };
};
