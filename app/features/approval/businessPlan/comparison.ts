import { formatMoney } from '@/utils/formatMoney';
import { formatNumberWithDecimal } from '@/utils/numbers';

import type { BangGia } from './types';

const parts: [name: string, field: keyof BangGia][] = [
  ['Giá FOB', 'giaFOB'],
  ['NPL', 'giaNPL'],
  ['Vận chuyển', 'giaVanChuyen'],
  ['Giá CM', 'giaCM'],
  ['Chi phí may', 'chiPhiMay'],
  ['Lợi nhuận', 'loiNhuan'],
];

interface Figure {
  price: string;
  /** Percentage of the selling price. */
  ratio: string;
  loss: boolean;
}

export interface ComparisonRow {
  name: string;
  p1: Figure;
  p2: Figure;
}

function figure(prices: Partial<BangGia> | undefined, field: keyof BangGia): Figure {
  const { giaFOB, [field]: price } = prices ?? {};
  if (price === undefined) return { price: '', ratio: '', loss: false };
  return {
    price: formatMoney(price, 2),
    ratio: giaFOB ? `${formatNumberWithDecimal((price / giaFOB) * 100, 1)}%` : '',
    loss: price < 0,
  };
}

/** Both variants of a plan side by side, without rows that have no price; the second variant may not exist yet. */
export const comparisonOf = (p1: BangGia, p2: BangGia | undefined): ComparisonRow[] =>
  parts
    .map(([name, field]) => ({ name, p1: figure(p1, field), p2: figure(p2, field) }))
    .filter(row => row.p1.price || row.p2.price);
