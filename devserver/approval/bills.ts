/*
 * Serves the warehouses' export bills, generated from running numbers, and takes them through two
 * signatures or a cancellation. `bill` derives a whole record from its number and `billsOf` puts
 * 46 of them per type into a record set. The routes look a bill up there and either shape it with
 * `summary` or `detail` or hand it to `decide`. `decide` changes the stored bill in place, so
 * later requests see the new state. Status and signature fields must change together, because
 * `waitsFor` works out the next signer from both.
 */
import type * as app from '@/features/approval/bills/requests';

import { type Area, type ReplyTo, type Served, shared } from '../area';
import { branches, customers, items, type Person, storekeeper } from '../company';
import { day, pick, times, written } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { noRight, signer } from './signers';

const CANCELLED = 3;
/**
 * Covers a bill with no signature as well as one with the first; `nguoiPheDuyet1` tells the two
 * apart.
 */
const WAITING = 4;
export const APPROVED = 5;

/** Numbers of the rights by position: the accountant signs first, then the director. */
const grants: Record<string, number[]> = { KTT: [5032, 5053], GD: [5034, 5054] };
/**
 * The position in the pair is the order of signing. `mayDecide` maps it to two flags: `KTT` on a
 * PXVT bill gives true for 5032 and false for 5034.
 */
const signers: Record<string, [first: number, second: number]> = { PXVT: [5032, 5034], PXTP: [5053, 5054] };

const kinds = {
  PXVT: {
    units: ['Mét', 'Cuộn', 'Kg'],
    contents: ['Cấp cho chuyền may', 'Gia công ngoài', 'Trả nhà cung cấp'],
  },
  PXTP: { units: ['Cái', 'Bộ'], contents: ['Giao hàng đợt 1', 'Chuyển kho', 'Hàng mẫu'] },
};

type Kind = keyof typeof kinds;

/**
 * Gives 2 to 5 lines, with quantities that depend on nothing but the number. Bill 5 has three
 * lines of 250, 400 and 550 pieces, which `detail` adds up to 1200.
 */
const linesOf = (type: Kind, number: number) =>
  times(2 + (number % 4), line => {
    // All items of a bill are for the same customer.
    const item = pick(items, number + customers.length * line).maHang;
    return {
      maHang: item,
      maSo: `${item}-${pick(['S', 'M', 'L', 'XL'], line)}`,
      donViTinhID: pick(kinds[type].units, number),
      soLuong: 150 * line + 20 * number,
    };
  });

function bill(type: Kind, number: number) {
  const made = -Math.floor(number / 4);
  // The remainder by 6 sets the demo state: bill 3 has both signatures and is approved, bill 4 has
  // one and still waits, bill 5 has none and is cancelled.
  const signatures = [1, 0, 0, 2, 1, 0][number % 6];
  const cancelled = number % 6 === 5;
  // A level above the number of signatures gives null here and in `at`, so a name and its time are
  // present or absent together.
  const signed = (level: number) => (level <= signatures ? signer(level > 1 ? 2 : 1, number).hoTen : null);
  const at = (level: number) => (level <= signatures ? written(day(made, 9 + level)) : null);
  // Exactly one of `to` and `customer` is filled: bill 4 goes to another branch, bills 5 and 6 go
  // to a customer.
  const transfer = number % 3 === 1;
  const lines = linesOf(type, number);
  return {
    id: number,
    type,
    soPhieu: `${type}-${String(number).padStart(4, '0')}`,
    trangThai: cancelled ? CANCELLED : signatures > 1 ? APPROVED : WAITING,
    made: day(made),
    out: day(made + 2),
    from: pick(branches, number).tenCN,
    to: transfer ? pick(branches, number + 1).tenCN : null,
    customer: transfer ? null : pick(customers, number),
    noiDung: pick(kinds[type].contents, number),
    thuKho: storekeeper(number).hoTen,
    lines,
    nguoiPheDuyet1: signed(1),
    ngayPheDuyet1: at(1),
    nguoiPheDuyet2: signed(2),
    ngayPheDuyet2: at(2),
    nguoiHuy: cancelled ? signer(1, number).hoTen : null,
    ngayHuy: cancelled ? written(day(made, 15)) : null,
  };
}
type Bill = ReturnType<typeof bill>;

const summary = (bill: Bill) => ({
  id: bill.id,
  soPhieu: bill.soPhieu,
  trangThai: bill.trangThai,
  loai: bill.type,
  ngayLap: written(bill.made).slice(0, 10),
  ngayXuat: bill.out,
  chiNhanh: bill.from,
  noiDen: bill.to,
  tenKhachHang: bill.customer,
  noiDung: bill.noiDung,
});

/**
 * Whatever isn't picked out by name stays in `header` and is sent under its own name, so a field
 * added to `bill` reaches the client unless it is listed here. The declaration number exists just
 * for customer bills: id 5 gives 307011111115, a transfer gives null.
 */
const detail = ({ id, type, made, out, from, to, customer, noiDung, lines, ...header }: Bill) => ({
  result: lines,
  pheDuyet: {
    ...header,
    loaiPhieuXuat: noiDung,
    noiXuat: from,
    noiNhap: to,
    ngayXuat: written(out).slice(0, 10),
    khachHang: customer,
    soLuong: lines.reduce((sum, { soLuong }) => sum + soLuong, 0),
    soToKhai: customer && `3070${String(id).padStart(8, '1')}`,
  },
});

/** Returns whether a person may give the first signature on a bill, and whether the second. */
const mayDecide = ({ type }: Bill, { maChucVu }: Person) =>
  signers[type].map(right => grants[maChucVu]?.includes(right));

/** True if the bill waits for this person's signature. */
export function waitsFor(bill: Bill, user: Person) {
  const [first, second] = mayDecide(bill, user);
  // Once the first name is filled in, the second right counts. Bill 4 therefore waits for a holder
  // of 5034 or 5054, depending on its type, and no longer for the first signer.
  return bill.trangThai === WAITING && (bill.nguoiPheDuyet1 ? second : first);
}

function decide(bill: Bill, decision: string, user: Person) {
  const [first, second] = mayDecide(bill, user);
  const name = user.hoTen;
  const now = written(Date.now());
  // Shared by the three branches below, which throw it when the bill is no longer in the state
  // that the decision needs. A missing right is tested before that and returned, not thrown.
  const settled = new Refusal(409, 'PX_409', 'Phiếu đã được xử lý, vui lòng tải lại');

  if (decision === 'cancel') {
    // Either right is enough to cancel, and an approved bill can be cancelled too. Signatures
    // already given stay on the bill.
    if (!first && !second) return noRight;
    if (bill.trangThai === CANCELLED) throw settled;
    Object.assign(bill, { trangThai: CANCELLED, nguoiHuy: name, ngayHuy: now });
    return { code: 200, message: 'Đã hủy duyệt phiếu' };
  }
  if (decision === 'manager-ok') {
    if (!first) return noRight;
    // Tested before the cancelled status, so a cancelled bill that was signed once answers 409,
    // while one without a signature, such as bill 5, answers `PHIEU_DA_HUY`.
    if (bill.nguoiPheDuyet1) throw settled;
    if (bill.trangThai === CANCELLED) return { code: 'PHIEU_DA_HUY', message: 'Phiếu đã bị hủy duyệt' };
    Object.assign(bill, { nguoiPheDuyet1: name, ngayPheDuyet1: now });
  } else {
    if (!second) return noRight;
    // The director can still approve a cancelled bill.
    if (bill.trangThai !== CANCELLED && (!bill.nguoiPheDuyet1 || bill.nguoiPheDuyet2)) throw settled;
    // The cancellation is cleared in the same step as the approval; otherwise an approved bill
    // would still name the person who cancelled it.
    const taken = { nguoiHuy: null, ngayHuy: null };
    Object.assign(bill, { trangThai: APPROVED, nguoiPheDuyet2: name, ngayPheDuyet2: now, ...taken });
  }
  return { code: 200, message: 'Duyệt phiếu thành công' };
}

/**
 * Both types number their bills from 1 to 46, so an id is unique within its type alone and the
 * type has to be part of the path.
 */
const billsOf = (type: Kind) => {
  const all = times(46, number => bill(type, number));
  return records(all, 'id', 'PX_404', 'Không tìm thấy phiếu xuất');
};

/** Export bills, which are approved here and leave the company on the trucks. */
export const exportBills = shared(() => ({ PXVT: billsOf('PXVT'), PXTP: billsOf('PXTP') }));

/** The approval hub's tile and rights, and the export bills of the warehouses. */
export const bills: Area = accounts => {
  const bills = exportBills(accounts);
  const routesOf = (type: Kind): Served['routes'] => {
    const path = `/zund/api/approval/${type.toLowerCase()}/:id`;
    return {
      [`GET ${path}`]: ({ params }): ReplyTo<typeof app.askBill> => detail(bills[type].find(params.id)),
      // `body.type` is the decision, such as `cancel`, and not the type of bill, which is fixed by
      // the path.
      [`PUT ${path}`]: ({ params, body }, user) => decide(bills[type].find(params.id), body.type, user),
    };
  };
  // In the list, status 4 asks for bills that this user can sign now, not for those that merely
  // have status 4: the first signer gets bill 7 but not bill 4. Other values are compared with the
  // stored status.
  return {
    routes: {
      'GET /zund/api/approval/permission': (_call, { maChucVu }) => ({ result: grants[maChucVu] ?? [] }),
      'GET /zund/api/approval/list-bill': ({ query }, user): ReplyTo<typeof app.getListBillStart> => ({
        result: bills[query.type as Kind]
          .page(query, 20, bill => [
            Number(query.status) === WAITING
              ? waitsFor(bill, user)
              : passes(query.status, bill.trangThai, '0'),
            matchesSearch(query.search, bill.soPhieu, bill.customer, bill.from, bill.to),
          ])
          .map(summary),
      }),
      ...routesOf('PXVT'),
      ...routesOf('PXTP'),
    },
  };
};
