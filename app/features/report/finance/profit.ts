import { cellGrid } from '@/components/tables/cellGrid';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import { formatMoney } from '@/utils/formatMoney';

import type { BranchProfit } from './types';

const sumOf = (cells: readonly BranchProfit[]) => cells.reduce((sum, { loiNhuan }) => sum + loiNhuan, 0);

const shortNames: [long: string, short: string][] = [
  ['CN Thêu - Bông', 'Bông'],
  ['CN Giặt - Bao Bì', 'Bao Bì'],
];
const shortNameOf = ({ tenCN }: BranchProfit) =>
  shortNames.find(([long]) => tenCN.includes(long))?.[1] ?? tenCN;

/**
 * Table of a year by branch and month. The branches are in the order of the month that has most of them; those
 * missing in that month come last.
 */
export function profitTable(profits: readonly BranchProfit[]) {
  const branchOf = ({ maCN }: BranchProfit) => maCN;
  const monthOf = ({ thang }: BranchProfit) => thang;
  const months = cellGrid(profits, monthOf, branchOf);
  const fullest = months.rows
    .map(({ thang }) => months.cellsOf(thang))
    .reduce((most, month) => (month.length >= most.length ? month : most), []);
  const branches = cellGrid([...fullest, ...profits], branchOf, monthOf).rows;

  const amounts = (
    title: string,
    cellsOf: (row: BranchProfit) => readonly BranchProfit[],
    all: readonly BranchProfit[],
  ): WideColumn<BranchProfit> => {
    const text = (row: BranchProfit) => formatMoney(sumOf(cellsOf(row)));
    const total = formatMoney(sumOf(all));
    const longest = Math.max(...[total, ...branches.map(text)].map(({ length }) => length));
    // A quarter of the screen, or what the longest amount needs to stay whole.
    return { title, width: Math.max(25, 2.3 * longest), align: 'right', text, total };
  };
  const columns: WideColumn<BranchProfit>[] = [
    { title: 'Chi nhánh', width: 25, text: shortNameOf, total: 'Tổng' },
    {
      ...amounts('Tổng', ({ maCN }) => profits.filter(row => row.maCN === maCN), profits),
      bold: true,
      background: () => AppColors.yellow,
    },
    ...months.rows.map(({ thang }) =>
      amounts(`Tháng ${thang}`, ({ maCN }) => months.cellsAt(thang, maCN), months.cellsOf(thang)),
    ),
  ];
  return { branches, columns: branches.length ? columns : [] };
}
