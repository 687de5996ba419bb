import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { formatDate } from '@/utils/dates';
import { readNumber } from '@/utils/numbers';

import { type ChiTietTestItem, MOMENT, type OrderDetail } from './types';

/** Samples have been sent, and wait for the laboratory to take them. */
const ARRIVING = 9;

const idOf = (test: ChiTietTestItem) => test.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest;

/** As long as one test waits for its samples, the quantities of all can be corrected. */
export const canEnter = (test: ChiTietTestItem, all: readonly ChiTietTestItem[]) =>
  all.some(({ id_dmTrangThai }) => id_dmTrangThai === ARRIVING) ||
  ((test.soLuongThucTe ?? 0) <= 0 && test.id_dmTrangThai_DH === ARRIVING);

/** What is entered when samples are received: when the tests should be done, and by test what came for it. */
export type Receipt = { end: string } & Record<number, string>;

/** Form values of the saved receipt. */
export const receiptOf = ({ detail, list }: Pick<OrderDetail, 'detail' | 'list'>): Receipt => ({
  ...Object.fromEntries(list.map(test => [idOf(test), String(test.soLuongThucTe || '')])),
  // The planned end is the default until the samples are received. After that, an empty end means that the
  // laboratory can't give one.
  end: formatDate(detail.timeEndLabDuKien || (!detail.timeNhanHang && detail.timeEndKeHoach) || null, MOMENT),
});

/**
 * What the laboratory has received of an order. If this has changed meanwhile, the order can no longer be
 * refused.
 */
export const receivedOf = ({ detail, list }: OrderDetail) => [
  detail.timeNhanHang,
  list.map(test => [idOf(test), test.id_dmTrangThai, test.soLuongThucTe || 0]),
];

/** Normalizes quantities to what the back end returns: an empty one equals 0. */
const asTold = ({ end, ...quantities }: Receipt): Receipt => ({
  ...Object.fromEntries(
    Object.entries<string>(quantities).map(([test, typed]) => [test, String(readNumber(typed) || '')]),
  ),
  end,
});

export const quantitiesOf = ({ end: _, ...quantities }: Receipt): string[] => Object.values(quantities);

export const validateReceipt = (receipt: Receipt) =>
  quantitiesOf(receipt).some(typed => (readNumber(typed) ?? 0) > 0)
    ? undefined
    : 'Vui lòng nhập số lượng thực tế';

/**
 * Builds the request, with colleagues' changes merged in, as several people count the samples. It has all
 * quantities that could be entered when the order was `shown`, even unchanged ones.
 */
export async function receiptToSend(
  shown: OrderDetail,
  own: Receipt,
  known: readonly Receipt[],
  newest: OrderDetail,
) {
  const texts: ConflictLabels<Receipt> = {
    end: ({ end }) => `Dự kiến xong: ${formatDate(end, 'DD/MM/YYYY HH:mm') || 'chưa có'}`,
  };
  for (const test of shown.list) texts[idOf(test)] = test.tenPhuongPhapTest;
  const receipt = await resolveConflicts(asTold(own), known.map(asTold), receiptOf(newest), texts);
  return {
    id_dmDonHang: shown.detail.id_dmDonHang,
    timeEndLabDuKien: receipt.end || null,
    list: shown.list
      .filter(test => canEnter(test, shown.list))
      .map(test => ({
        id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: idOf(test),
        soLuongThucTe: readNumber(receipt[idOf(test)]) ?? 0,
      })),
  };
}
