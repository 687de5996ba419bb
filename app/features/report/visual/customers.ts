/*
 * Draws the customers' revenue as a pie of shares and as columns. Both keep the order of the list
 * they are given and pick colours by place in it, so a customer's slice and column match when both
 * get the same list.
 */
import type { ColumnFigure, PieFigure } from '@/components/charts/figure';
import { formatNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { CustomerRevenue } from './types';

/**
 * Eighteen colours, used from the first on in the order of the customers.
 */
const colors = [
  ...['#0048BA', '#B0BF1A', '#7CB9E8', '#B284BE', '#DB2D43', '#C46210', '#EED9C4', '#9F2B68', '#3B7A57'],
  ...['#FFBF00', '#9966CC', '#665D1E', '#915C83', '#841B2D', '#FAEBD7', '#848482', '#3D2B1F', '#967117'],
];

/**
 * Used by both figures, so that slice and column stand for the same whole number: 12.4 becomes 12.
 */
const revenueOf = ({ doanhThu }: CustomerRevenue) => rounded(doanhThu, 0);

/** Their shares are those of the whole revenue, which other customers have a part in. */
export const sharesFigure = (customers: CustomerRevenue[], title: string): PieFigure => ({
  title,
  slices: customers.map((customer, index) => ({
    name: customer.customerName,
    value: revenueOf(customer),
    color: colors[index],
    label: `${formatNumber(rounded(customer.tyLe, 1))}%`,
  })),
});

export const revenuesFigure = (customers: CustomerRevenue[]): ColumnFigure => ({
  unit: 'Tỷ VNĐ',
  categories: customers.map(({ customerName }) => customerName),
  series: [
    {
      name: 'Doanh thu',
      values: customers.map(revenueOf),
      colors: customers.map((_, index) => colors[index]),
    },
  ],
});
