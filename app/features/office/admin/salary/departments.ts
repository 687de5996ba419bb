import { sectionsBy } from '@/utils/sectionsBy';

import type { AdminSalaryItem } from './types';

/** The rows by department, less those the search hides. Letter case counts in the search. */
export function departmentsOf(rows: AdminSalaryItem[], search: string) {
  const text = search.trim();
  const found = ({ maNS, hoTen, tenPhongban }: AdminSalaryItem) =>
    text === '' || [maNS, hoTen, tenPhongban].some(field => field.includes(text));
  return sectionsBy(
    rows.filter(found),
    ({ tenPhongban }) => tenPhongban,
    ({ tenPhongban }) => tenPhongban.toUpperCase(),
  );
}
