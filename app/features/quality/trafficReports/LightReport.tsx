/*
 * Lays out a report of traffic lights: a period field, chips for the place, and a table. The
 * caller owns the period and the fetched report; only the chosen place is state here. The full
 * rows go to `placesIn` to find out which chips to offer, and to `rowsIn` for the rows of the
 * table, so filtering happens on the device without a new request.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchResult } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import type { Day } from '@/utils/dates';

import { ALL, everywhere, type Placed, placesIn, rowsIn } from './places';

/**
 * The columns, row IDs and row press are passed on to the table untouched, typed by the same `Row`
 * as the report.
 */
interface Props<Row> extends Pick<ComponentProps<typeof DataTable<Row>>, 'columns' | 'idOf' | 'onRowPress'> {
  title: string;
  /** Whether the report covers a day or a month. */
  kind: 'day' | 'month';
  period: Day;
  onPeriod: (period: Day) => void;
  report: FetchResult<{ results: Row[] }>;
  /**
   * Gives the name shown on a branch's chip; the filter itself compares `maChiNhanh`.
   */
  branchOf: (row: Row) => string;
  children?: ReactNode;
}

/**
 * Its ID is `ALL`, so the chip is marked as long as no place has been chosen.
 */
const all = { id: ALL, name: Strings.common.all };

/** Results of the traffic lights by branch; the report of a day also has a filter for departments. */
export function LightReport<Row extends Placed>({
  title,
  kind,
  period,
  onPeriod,
  report,
  branchOf,
  children,
  ...table
}: Props<Row>) {
  const [place, setPlace] = useState(everywhere);
  // Empty while there is no data, which also hides both rows of chips.
  const rows = report.data?.results ?? [];
  const { branches, departments } = placesIn(rows, place, branchOf);
  return (
    <FeatureScreen title={title}>
      <PeriodField
        required
        kind={kind}
        label={kind === 'day' ? 'Ngày' : 'Tháng'}
        value={period}
        onChange={chosen => {
          onPeriod(chosen);
          // The new period may have no rows from the old place. Keeping it could leave an empty
          // table with no marked chip to explain why.
          setPlace(everywhere);
        }}
        max="today"
      />
      {branches.length > 0 && (
        <ChoiceChips
          inLine
          label="Chi nhánh"
          entries={[all, ...branches]}
          isChosen={id => id === place.branch}
          onPress={branch => branch !== place.branch && setPlace({ ...everywhere, branch })}
        />
      )}
      {kind === 'day' && departments.length > 0 && (
        <ChoiceChips
          inLine
          label="Bộ phận"
          entries={[all, ...departments]}
          isChosen={id => id === place.department}
          onPress={department => setPlace({ ...place, department })}
        />
      )}
      <DataTable
        {...table}
        rows={rowsIn(rows, place)}
        textSize={14}
        onRefresh={report.reload}
        dataSource={report}
      />
      {children}
    </FeatureScreen>
  );
}
