/*
 * Turns the error rows of a team into chart figures: one category per row, or one slice per cause
 * with its share of the total. Neither figure sorts by count; rows that should start with the most
 * frequent go through `byCount` first, which sorts a copy.
 */
import type { Figure } from '@/components/charts/figure';
import { percentOf, sumOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';
import { sectionsBy } from '@/utils/sectionsBy';

import type { TeamError } from './types';

type Counted = Pick<TeamError, 'codeItem' | 'soLoi' | 'tenNguyenNhan' | 'mauLoi'>;

const sum = (errors: readonly Pick<TeamError, 'soLoi'>[]) => sumOf(errors, ({ soLoi }) => soLoi);

/** The most frequent first. */
export const byCount = <Row extends Pick<TeamError, 'soLoi'>>(errors: readonly Row[]): Row[] =>
  [...errors].sort((a, b) => b.soLoi - a.soLoi);

export const errorsFigure = (errors: readonly Counted[]): Figure => ({
  categories: errors.map(({ codeItem }) => codeItem.toUpperCase()),
  series: [
    {
      name: 'Số lỗi',
      values: errors.map(({ soLoi }) => soLoi),
      labels: errors.map(({ soLoi }) => (soLoi ? undefined : '')),
      color: '#72ac4d',
    },
  ],
});

export const causesPie = (errors: readonly Counted[]): Figure => ({
  slices: sectionsBy(errors, ({ tenNguyenNhan }) => tenNguyenNhan).map(({ title, data }) => {
    // Causes with 3 and 1 errors get the labels "75.00%" and "25.00%". If the total is 0 there is
    // no percentage, so the label stays empty.
    const share = percentOf(sum(data), sum(errors));
    return {
      name: title,
      value: sum(data),
      color: data[0].mauLoi || undefined,
      label: share === undefined ? '' : `${toDecimals(share, 2)}%`,
    };
  }),
});
