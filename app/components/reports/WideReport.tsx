import type { ComponentProps, ReactNode } from 'react';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { AppColors, inkOn } from '@/theme';

import type { ReadReport } from './TableReport';

interface Props<Row>
  extends
    Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title' | 'right'>,
    Pick<
      ComponentProps<typeof WideTable<Row>>,
      | 'columns'
      | 'rows'
      | 'rowHeight'
      | 'textSize'
      | 'stay'
      | 'headHeight'
      | 'headColor'
      | 'sumsOnTop'
      | 'emptyText'
    > {
  report: ReadReport;
  /** Filters above the table. */
  children?: ReactNode;
  /** Under the table, such as what its colours mean. */
  below?: ReactNode;
}

/** A report whose first column stays while its many others scroll. */
export const WideReport = <Row,>({ slice, title, right, report, children, below, ...table }: Props<Row>) => (
  <FeatureScreen slice={slice} title={title} right={right}>
    {children}
    <WideTable headColor={AppColors.deepAccent} dataSource={report} {...table}>
      {below}
    </WideTable>
  </FeatureScreen>
);

/** Room for three lines of a branch's long name. */
export const NAME_HEIGHT = 54;

/** The column that names the rows. */
export const namesOf = <Row,>(
  title: string,
  width: number,
  text: WideColumn<Row>['text'],
  total?: string,
): WideColumn<Row> => ({
  title,
  width,
  text,
  total,
  bold: true,
  headColor: AppColors.deepAccent,
  color: () => inkOn(AppColors.deepAccent),
  background: () => AppColors.deepAccent,
});
