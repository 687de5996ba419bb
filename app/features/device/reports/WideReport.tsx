import type { ComponentProps, ReactNode } from 'react';

import { emptyTextOf } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { AppColors, inkOn } from '@/theme';

import { ReportDeviceSlice } from './slice';
import type { ReadReport } from './TableReport';

interface Props<Row> extends Pick<ComponentProps<typeof WideTable<Row>>, 'columns' | 'rows' | 'rowHeight'> {
  title: string;
  report: ReadReport;
  children?: ReactNode;
}

/** A report whose first column stays while its many others scroll. */
export const WideReport = <Row,>({ title, report, children, ...table }: Props<Row>) => (
  <FeatureScreen slice={ReportDeviceSlice} title={title}>
    {children}
    <WideTable
      {...table}
      headColor={AppColors.orangeMVA}
      emptyText={emptyTextOf(report)}
      onRefresh={report.reload}
    />
  </FeatureScreen>
);

/** Room for the long name of a branch. */
export const NAME_HEIGHT = 44;

/** The column that names the rows. */
export const namesOf = <Row,>(
  title: string,
  width: number,
  text: WideColumn<Row>['text'],
  total?: string,
): WideColumn<Row> => ({
  ...{ title, width, text, total, bold: true, headColor: AppColors.deepAccent },
  color: () => inkOn(AppColors.deepAccent),
  background: () => AppColors.deepAccent,
});
