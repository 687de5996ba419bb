import type { ComponentProps, ReactNode } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppColors, inkOn } from '@/theme';

type Table<Row> = Omit<ComponentProps<typeof DataTable<Row>>, 'idOf'>;

const byPlace = (_: unknown, index: number) => index;

/** Table with the common look of all reports. */
export const Figures = <Row,>({ emptyText = Strings.common.emptyList, ...table }: Table<Row>) => (
  <DataTable
    headColor={AppColors.deepAccent}
    headTextColor={inkOn(AppColors.deepAccent)}
    textSize={13}
    emptyText={emptyText}
    idOf={byPlace}
    {...table}
  />
);

/** What a report needs to show its load state, and to reload. */
export type ReadReport = Pick<FetchResult<unknown>, 'data' | 'state' | 'reload'>;

interface Props<Row>
  extends Table<Row>, Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title' | 'header'> {
  report: ReadReport;
  /** Filters above the table. */
  children?: ReactNode;
}

/** A report that is one table, read whole. */
export const TableReport = <Row,>({ slice, title, header, report, children, ...table }: Props<Row>) => (
  <FeatureScreen slice={slice} title={title} header={header}>
    {children}
    <Figures dataSource={report} onRefresh={report.reload} {...table} />
  </FeatureScreen>
);
