/*
 * Shows a one-table report that can be narrowed by a search text. The filter runs over the rows
 * already loaded, and a row stays when at least one of its texts matches.
 */
import type { ComponentProps } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { textMatches } from '@/utils/vietnamese';

import { TableReport } from './TableReport';

/**
 * `header` and `rows` are left out because the component sets both itself.
 */
interface Props<Row> extends Omit<ComponentProps<typeof TableReport<Row>>, 'header' | 'rows' | 'report'> {
  title: string;
  /**
   * While `data` is undefined, the table gets undefined rows, not an empty list.
   */
  report: FetchResult<{ result: Row[] }>;
  /** Texts of a row that are searched. */
  textsOf: (row: Row) => string[];
}

/** Report with a search field for its rows. */
export function SearchedReport<Row>({ title, report, textsOf, ...table }: Props<Row>) {
  const { search, props } = useSearch('submit');
  return (
    <TableReport
      {...table}
      report={report}
      header={<SearchHeader title={title} goBack={useWayBack()} {...props} />}
      rows={report.data?.result.filter(row => textsOf(row).some(text => textMatches(text, search)))}
    />
  );
}
