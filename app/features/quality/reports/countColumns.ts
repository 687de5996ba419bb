import type { Column } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';

/** Columns for errors and their counts, with row numbers. */
export const countColumns = <Row extends { soLoi?: number }>(
  name: 'tenLoi' | 'tenChiTiet',
  nameOf: (row: Row) => string,
): Column<Row>[] => [
  { title: 'STT', width: 13, align: 'center', text: (_, index) => index + 1 },
  { title: Strings.screens.quality[name], width: 65, text: nameOf },
  {
    title: Strings.screens.quality.soLoi,
    width: 22,
    align: 'center',
    text: ({ soLoi }) => soLoi,
  },
];
