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
  /** Of the selling price. */
  ratio: string;
  loss: boolean;
}

export interface ComparisonRow {
  name: string;
  p1: Figure;
  p2: Figure;
}

function figure(prices: BangGia | undefined, field: keyof BangGia): Figure {
  if (!prices) return { price: '', ratio: '', loss: false };
  const { giaFOB, [field]: price } = prices;
  return {
    price: formatMoney(price, 2),
    ratio: giaFOB ? `${formatNumberWithDecimal((price / giaFOB) * 100, 1)}%` : '',
    loss: price < 0,
  };
}

/** Both variants of a plan side by side; the second may not have been made yet. */
export const comparisonOf = (p1: BangGia, p2: BangGia | undefined): ComparisonRow[] =>
  parts.map(([name, field]) => ({ name, p1: figure(p1, field), p2: figure(p2, field) }));
