/*
 * Draws an optional heading above a data table with one fixed look, while callers choose the
 * columns, rows, row colour and press handler.
 */
import type { ComponentProps, ReactElement } from 'react';

import { DataTable } from '@/components/tables/DataTable';
import { AppColors } from '@/theme';

interface Props<Row> extends Pick<
  ComponentProps<typeof DataTable<Row>>,
  'columns' | 'rows' | 'rowColor' | 'dataSource' | 'onRowPress'
> {
  heading?: ReactElement;
}

/**
 * The position serves as the id, so rows need no unique field.
 */
const placeOf = (_: unknown, index: number) => index;

/** The look that the tables of these reports share. */
export const ReportTable = <Row,>({ heading, ...table }: Props<Row>) => (
  <>
    {heading}
    <DataTable
      {...table}
      idOf={placeOf}
      headColor={AppColors.section}
      headTextColor={AppColors.black}
      textSize={13}
    />
  </>
);
