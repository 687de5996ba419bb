import { type ReactNode, useMemo } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { TableReport } from '@/components/reports/TableReport';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';
import { sumOf } from '@/utils/numbers';

import type { MoneyColumn } from './cash';

interface Props<Row> {
  title: string;
  report: FetchResult<Row[]>;
  /** Define them outside the component. */
  columns: readonly MoneyColumn<Row>[];
  /** What the report can be asked about. */
  children: ReactNode;
}

const isGroup = (row: { isParent?: boolean }) => row.isParent === true;

/** Amounts in the order the back end tells them, with their sums; groups of them stand out. */
export function MoneyReport<Row extends object>({ columns, ...screen }: Props<Row>) {
  const rows = screen.report.data;
  const summed = useMemo(
    () => columns.map(({ sum, ...column }) => ({ ...column, total: rows?.length ? sum?.(rows) : undefined })),
    [columns, rows],
  );
  const table = { ...screen, columns: summed, rows };
  if (sumOf(columns, ({ width }) => width) > 100)
    return <WideReport {...table} rowHeight={NAME_HEIGHT} sumsOnTop />;
  const totals = summed.map(({ total }) => total);
  return <TableReport {...table} isBold={isGroup} textSize={12} total={totals.some(Boolean) && totals} />;
}
