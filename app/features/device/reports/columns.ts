/*
 * Builds right-aligned table columns for figures, so that the reports format their numbers alike.
 */
import type { Column } from '@/components/tables/DataTable';
import { formatNumberWithoutDecimal, type Numeric } from '@/utils/numbers';

const figure = <Row>(title: string, width: number, text: Column<Row>['text']): Column<Row> => ({
  title,
  width,
  text,
  align: 'right',
});

/**
 * `of` picks the number from a row, and formatting happens when the text of a cell is asked for.
 */
export const count = <Row>(title: string, width: number, of: (row: Row) => Numeric) =>
  figure<Row>(title, width, row => formatNumberWithoutDecimal(of(row)));

/** Column with a percentage that the back end calculates. */
export const rate = (width: number) =>
  figure<{ tyLe?: string }>('Tỷ lệ', width, ({ tyLe }) => (tyLe === undefined ? '' : `${tyLe}%`));
