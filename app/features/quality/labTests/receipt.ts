import { type Texts, withOthers } from '@/components/unsaved/withOthers';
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

/** What is entered when samples are received. */
export interface Entered {
  /** By test, as they were typed. */
  quantities: Record<number, string>;
  /** When the tests should be done; missing until it is changed. */
  end?: string;
}
export const nothingEntered: Entered = { quantities: {}, end: undefined };

export const quantityOf = (test: ChiTietTestItem, { quantities }: Entered) =>
  quantities[idOf(test)] ?? test.soLuongThucTe;

/** What was said before, or else planned. */
export const endOf = ({ timeEndLabDuKien, timeEndKeHoach }: OrderDetail['detail'], { end }: Entered) =>
  end ?? (timeEndLabDuKien || timeEndKeHoach);

const received = (tests: readonly ChiTietTestItem[], entered: Entered) =>
  tests.map(test => ({ ...test, soLuongThucTe: readNumber(String(quantityOf(test, entered) ?? '')) ?? 0 }));

/** Something else than what is stored. */
export const isEntered = (tests: readonly ChiTietTestItem[], entered: Entered) =>
  entered.end !== undefined ||
  received(tests, entered).some(
    ({ soLuongThucTe }, place) => soLuongThucTe !== (tests[place].soLuongThucTe ?? 0),
  );

export const receiptRefusal = (tests: readonly ChiTietTestItem[], entered: Entered) =>
  received(tests, entered).some(({ soLuongThucTe }) => soLuongThucTe > 0)
    ? undefined
    : 'Vui lòng nhập số lượng thực tế';

/** When the tests should be done, and what came for each, by test. */
type Counted = { end: string } & Record<number, number>;

const countedOf = ({ detail, list }: OrderDetail, entered = nothingEntered): Counted => ({
  ...Object.fromEntries(received(list, entered).map(test => [idOf(test), test.soLuongThucTe])),
  end: formatDate(endOf(detail, entered) || null, MOMENT),
});

/**
 * What goes out: the quantities that could be entered when the order was `shown`, also those that stay as they are by now.
 * Several people count what came.
 */
export async function receiptOf(shown: OrderDetail, entered: Entered, newest: OrderDetail) {
  const texts: Texts<Counted> = {
    end: ({ end }) => `Dự kiến xong: ${formatDate(end, 'DD/MM/YYYY HH:mm')}`,
  };
  for (const test of shown.list) texts[idOf(test)] = test.tenPhuongPhapTest;
  const [own, begun, now] = [countedOf(shown, entered), countedOf(shown), countedOf(newest)];
  const { end, ...counts } = await withOthers(own, [begun], now, texts);
  return {
    id_dmDonHang: shown.detail.id_dmDonHang,
    timeEndLabDuKien: end,
    list: shown.list
      .filter(test => canEnter(test, shown.list))
      .map(test => ({
        id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: idOf(test),
        soLuongThucTe: counts[idOf(test)],
      })),
  };
}

/** The order once that is stored. */
export const withReceipt = ({ detail, list, ...order }: OrderDetail, entered: Entered): OrderDetail => ({
  ...order,
  detail: { ...detail, timeEndLabDuKien: endOf(detail, entered) },
  list: received(list, entered),
});
