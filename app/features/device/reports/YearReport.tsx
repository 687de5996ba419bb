import { type ReactNode, useMemo } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { namesOf } from '@/components/reports/WideReport';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';

import { branchesOf, entriesIn, type Month, MONTHS, type Year } from './months';
import type { OfBranch } from './types';
import { WideReport } from './WideReport';

/** Column that every branch has. */
export interface YearColumn<Entry> {
  title: string;
  width: number;
  of: (entry: Entry) => number | undefined;
}

interface Props<Entry> {
  title: string;
  report: FetchResult<{ result: Year<Entry> }>;
  /** Define the columns outside the component, as a new array rebuilds the table. */
  columns: YearColumn<Entry>[];
  children: ReactNode;
}

/** Table with a row for each month of a year, and the branches side by side. */
export function YearReport<Entry extends OfBranch>({ report, columns, ...rest }: Props<Entry>) {
  const year = report.data?.result;
  const branches = useMemo(() => branchesOf(year), [year]);
  const all = useMemo(
    (): WideColumn<Month>[] => [
      namesOf('Tháng', 20, month => `Tháng ${month}`, branches.length ? 'Cả năm' : undefined),
      ...branches.flatMap(({ tenChiNhanh, entriesOf }) =>
        columns.map(({ title, width, of }): WideColumn<Month> => {
          const textOf = (entries: Entry[]) =>
            entries.length ? formatNumberWithoutDecimal(sumOf(entries, of), '') : '';
          return {
            title,
            width,
            align: 'right',
            group: tenChiNhanh,
            text: month => textOf(entriesOf(month)),
            total: textOf(entriesOf()),
          };
        }),
      ),
    ],
    [branches, columns],
  );
  return (
    <WideReport
      headColor={AppColors.orangeMVA}
      {...rest}
      // If there are no branches, these entries show whether the year is empty or the response lacked its data.
      report={{ ...report, data: entriesIn(year) }}
      columns={all}
      rows={branches.length ? MONTHS : []}
    />
  );
}
