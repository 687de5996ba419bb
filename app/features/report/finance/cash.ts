/*
 * Describes the columns of the money reports as constants, built by one helper for names and one
 * for amounts. Each column turns a row into text, and `sum` turns all rows into the text of the
 * total; `MoneyReport` calls it once rows are there. Widths are shares of 100, and a table that
 * exceeds this is drawn as a wide report.
 */
import type { WideColumn } from '@/components/tables/WideTable';
import { formatMoney } from '@/utils/formatMoney';
import { sumOf } from '@/utils/numbers';

import type { balance, cashMove, debt, loan, payment } from './types';

/**
 * A function rather than a finished text, because the columns exist before any rows do.
 */
export interface MoneyColumn<Row> extends WideColumn<Row> {
  /** Text of the total. */
  sum?: (rows: readonly Row[]) => string;
}

interface Options {
  width: number;
  /** Where 0 is left blank: only in the rows, or in the total too. */
  blank?: 'rows' | 'always';
  /**
   * On by default. When false, the column has no `sum` at all, so its total is undefined rather
   * than 0.
   */
  summed?: boolean;
}

/**
 * Blanks only an exact 0; an amount such as 0.4 still goes to `formatMoney`.
 */
const orBlank = (value: number) => (value === 0 ? '' : formatMoney(value));

/**
 * `total` is a fixed label for the total line, whatever the rows are; without it the column gets
 * no `sum`.
 */
const name = <Row>(title: string, width: number, text: (row: Row) => string, total?: string) => ({
  title,
  width,
  text,
  ...(total && { sum: () => total }),
});

const money = <Row>(
  title: string,
  of: (row: Row) => number,
  { width, blank, summed = true }: Options,
): MoneyColumn<Row> => ({
  title,
  width,
  align: 'right',
  // Either value of `blank` empties a 0 in the rows.
  text: row => (blank ? orBlank : formatMoney)(of(row)),
  ...(summed && {
    // Only 'always' blanks a total of 0; with 'rows' it reads '0'. The raw amounts are added
    // before formatting, so 0.5 and 2 make 2.5, shown as '3'.
    sum: rows => (blank === 'always' ? orBlank : formatMoney)(sumOf(rows, of)),
  }),
});

type Columns<Row> = readonly MoneyColumn<Row>[];

/**
 * `as const` keeps 'rows' a literal type, as `blank` doesn't accept just any string.
 */
const single = { width: 35, blank: 'rows', summed: false } as const;
export const moveColumns: Columns<typeof cashMove> = [
  name('TÀI KHOẢN', 30, ({ accountName }) => accountName.trim()),
  money('NỢ', ({ debitAccount }) => debitAccount, single),
  money('CÓ', ({ creditAccount }) => creditAccount, single),
];

export const balanceColumns: Columns<typeof balance> = [
  name('TÊN TÀI KHOẢN', 37, ({ accountName }) => accountName, 'Tổng'),
  money('TIỀN VNĐ', ({ debitBal }) => debitBal, { width: 36, blank: 'rows' }),
  money('TIỀN NGOẠI TỆ', ({ originalDebitBal }) => originalDebitBal, { width: 27, blank: 'rows' }),
];

/** Width for two of the three amounts beside the name; the third one is reached by scrolling. */
const third = { width: 34 };
/**
 * 28 + 3 × 34 = 130 exceeds 100, so `MoneyReport` chooses the wide layout. Name and two amounts
 * take 96 of the visible 100.
 */
export const loanColumns: Columns<typeof loan> = [
  name('NGÂN HÀNG', 28, ({ tenNganHang, nganHang }) => `${tenNganHang} - ${nganHang}`, 'TỔNG'),
  money('HẠN MỨC', ({ hanMuc }) => hanMuc, third),
  money('ĐÃ SỬ DỤNG', ({ daSuDung }) => daSuDung, third),
  money('CÒN LẠI', ({ conLai }) => conLai, third),
];

export const paymentColumns: Columns<typeof payment> = [
  name('NỘI DUNG CHI', 37, ({ noiDung }) => noiDung, 'Tổng cộng:'),
  money('TIỀN VND', ({ tienVND }) => tienVND, { width: 36, blank: 'always' }),
  money('TIỀN NGOẠI TỆ', ({ tienNgoaiTe }) => tienNgoaiTe, { width: 27, blank: 'always' }),
];

/**
 * No column has a `sum`, so `MoneyReport` passes false as total. 66 + 34 is exactly 100, which
 * still counts as fitting.
 */
export const debtColumns: Columns<typeof debt> = [
  name('TÊN', 66, ({ customerName }) => customerName),
  money('SỐ DƯ (USD)', ({ tienNgoaiTe }) => tienNgoaiTe, { width: 34, summed: false }),
];
