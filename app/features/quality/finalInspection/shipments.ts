import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { formatDate } from '@/utils/dates';
import { randomID } from '@/utils/ids';
import { checkAnd_GetNumber, sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { OrderQuery } from './requests';
import { type ShipmentPOLine, type ShipmentRound, shipmentRound } from './types';

/** In how many shipments a PO leaves, and which of its lines go with each. */

export const newShipment = ({ maChiNhanh, maHang_ID, po }: OrderQuery): ShipmentRound => ({
  ...shipmentRound,
  maChiNhanh,
  maHang_ID,
  po,
  seq: randomID(),
  isEdit: 1,
});

const seqOf = ({ lanXuat }: Pick<ShipmentRound, 'lanXuat'>) => `lan-${lanXuat}`;

/** Text that identifies the lines and quantities of a shipment. */
const contentOf = ({ iD_ThongTinPO, soLuongPO }: typeof shipmentRound) => `${iD_ThongTinPO}: ${soLuongPO}`;

const notAmong = (held: readonly ShipmentRound[]) => (round: typeof shipmentRound) =>
  held.every(({ seq }) => seq !== seqOf(round));

/** Lines of a new shipment in the requests that got no response. They are found by `seq`, which stays the same. */
const sentAs = ({ seq }: ShipmentRound, known: readonly (readonly ShipmentRound[])[]) =>
  known.flatMap(rounds => rounds.filter(sent => sent.seq === seq)).map(contentOf);

/**
 * Merges the reloaded shipments with unsaved changes. If a new shipment is now in the saved list exactly as it
 * was sent, its unconfirmed save has succeeded: later changes then apply to the saved one.
 */
export function withStored(
  held: readonly ShipmentRound[],
  stored: readonly (typeof shipmentRound)[],
  known: readonly (readonly ShipmentRound[])[] = [],
) {
  const changed = held.filter(({ isEdit }) => isEdit);
  const added = changed.filter(({ lanXuat }) => !lanXuat);
  const rounds = stored.map((round): ShipmentRound => {
    const seq = seqOf(round);
    const index = notAmong(held)(round)
      ? added.findIndex(own => sentAs(own, known).includes(contentOf(round)))
      : -1;
    const [own] = index < 0 ? [] : added.splice(index, 1);
    if (own && contentOf(own) !== contentOf(round)) return { ...own, lanXuat: round.lanXuat, seq };
    return changed.find(other => other.seq === seq) ?? { ...round, seq, isEdit: 0 };
  });
  return [...rounds, ...added];
}

const texts: ConflictLabels<ShipmentRound> = {
  pO_No: ({ lanXuat, pO_No, soLuong }) => `Lần xuất ${lanXuat}: ${pO_No}, số lượng ${soLuong}`,
  ngayXuatHang: ({ lanXuat, ngayXuatHang }) =>
    `Lần xuất ${lanXuat}: ngày xuất ${formatDate(ngayXuatHang, 'DD/MM/YYYY')}`,
  // `pO_No` covers these.
  iD_ThongTinPO: null,
  soLuongPO: null,
  soLuong: null,
  // These fields never change.
  lanXuat: null,
  maChiNhanh: null,
  maHang_ID: null,
  po: null,
  seq: null,
  isEdit: null,
};
const LINES: (keyof ShipmentRound)[] = ['pO_No', 'iD_ThongTinPO', 'soLuongPO', 'soLuong'];

/**
 * All shipments to send, with colleagues' changes merged in. If an unconfirmed save of a new shipment has
 * succeeded, the shipment is updated, not added again.
 */
export async function newestShipments(
  held: readonly ShipmentRound[],
  known: readonly (readonly ShipmentRound[])[],
  stored: readonly (typeof shipmentRound)[],
) {
  const left = withStored([], stored);
  const all: ShipmentRound[] = [];
  // In sequence, as each conflict may open a dialog.
  for (const own of held) {
    const versions = known.flatMap(rounds => rounds.filter(({ seq }) => seq === own.seq));
    const index = left.findIndex(now =>
      own.lanXuat ? now.seq === own.seq : notAmong(held)(now) && sentAs(own, known).includes(contentOf(now)),
    );
    if (index >= 0) {
      const [now] = left.splice(index, 1);
      all.push({ ...(await resolveConflicts(own, versions, now, texts, [LINES])), isEdit: own.isEdit });
    }
    // Saved shipments that a colleague has deleted are left out.
    else if (!own.lanXuat) all.push(own);
  }
  return [...all, ...left];
}

export const totalOf = (rounds: readonly { soLuong: number }[]) =>
  rounded(sumOf(rounds, ({ soLuong }) => soLuong));

export function validateShipments(rounds: readonly ShipmentRound[], most: number) {
  if (rounds.some(({ isEdit, iD_ThongTinPO }) => isEdit && !iD_ThongTinPO))
    return 'Chưa chọn #PO cần kiểm tra !';
  return totalOf(rounds) > most ? 'Tổng số lượng các lần xuất lớn hơn số lượng xuất' : undefined;
}

/** Why a shipment can't be deleted, as far as the app can tell without the back end. */
export function validateRemoval({ lanXuat }: ShipmentRound, current: number) {
  if (lanXuat === 1) return 'Không được xóa lần xuất 1';
  return lanXuat > 0 && lanXuat === current
    ? `Bạn đang vào lần xuất ${current} Yêu cầu vào lần xuất cao hơn để xóa`
    : undefined;
}

export interface PickedLine extends ShipmentPOLine {
  isSelected: boolean;
  /** Quantity for this shipment, as typed. */
  typed: string;
}

const JOINT = ', ';

/** All available lines; those of the shipment are selected, with their quantities. */
export function linesOf(
  { iD_ThongTinPO, soLuongPO }: ShipmentRound,
  offered: readonly ShipmentPOLine[],
): PickedLine[] {
  const [ids, quantities] = [iD_ThongTinPO, soLuongPO].map(text => text.split(JOINT));
  return offered.map(line => {
    const index = ids.indexOf(line.iD_ThongTinPO);
    return { ...line, isSelected: index >= 0, typed: quantities[index] ?? String(line.soLuong) };
  });
}

export const isTooMuch = ({ typed, soLuong1 }: PickedLine) => checkAnd_GetNumber(typed) > soLuong1;
export const NOTHING_LEFT = 'Số lượng phải lớn hơn 0';

export function validateLines(lines: readonly PickedLine[]) {
  const picked = lines.filter(({ isSelected }) => isSelected);
  if (!picked.length) return 'Không có PO nào được chọn';
  if (picked.some(({ typed }) => checkAnd_GetNumber(typed) <= 0)) return NOTHING_LEFT;
  return picked.some(isTooMuch) ? 'Số lượng kiểm không được vượt số lượng list xuất' : undefined;
}

/** Returns the shipment with the selected lines; the last one sets its date. */
export function withLines(round: ShipmentRound, lines: readonly PickedLine[]): ShipmentRound {
  const picked = lines.filter(({ isSelected }) => isSelected);
  const quantities = picked.map(({ typed }) => checkAnd_GetNumber(typed));
  return {
    ...round,
    pO_No: picked.map(({ pO_No }) => pO_No).join(JOINT),
    iD_ThongTinPO: picked.map(({ iD_ThongTinPO }) => iD_ThongTinPO).join(JOINT),
    soLuongPO: quantities.join(JOINT),
    soLuong: totalOf(quantities.map(soLuong => ({ soLuong }))),
    ngayXuatHang: picked.at(-1)?.ngay_XuatHang ?? round.ngayXuatHang,
    isEdit: 1,
  };
}
