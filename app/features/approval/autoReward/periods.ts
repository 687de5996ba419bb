import dayjs from '@/utils/dates';

import type { KhenThuongFilter } from './types';

/** The kinds of period that rewards are drawn up for. */
export const LIST_TYPE_PARAM = [
  { id: 0, tenLoai: 'Tất cả', typeName: 'KTTD_All' },
  { id: 1, tenLoai: 'Ngày', typeName: 'KTTD_ListDate' },
  { id: 2, tenLoai: 'Tháng', typeName: 'KTTD_ListMonth' },
  { id: 3, tenLoai: 'Quý', typeName: 'KTTD_ListQuater' },
  { id: 4, tenLoai: 'Bán niên', typeName: 'KTTD_ListPartYear' },
  { id: 5, tenLoai: 'Năm', typeName: 'KTTD_ListYear' },
];

const numbered = <T>(count: number, entry: (id: number) => T) =>
  Array.from({ length: count }, (_, index) => entry(index + 1));

const LIST_MONTH = numbered(12, id => ({ id, tenThang: `Tháng ${id}` }));
const LIST_QUARTER = numbered(4, id => ({ id, tenQuy: `Quý ${id}` }));
const LIST_PART_YEAR = [
  { id: 1, tenLoaiBanNien: '6 tháng đầu năm' },
  { id: 2, tenLoaiBanNien: '6 tháng cuối năm' },
];

/** This year and the four before; only this year has `nam`. */
const LIST_YEAR = () =>
  numbered(5, place => {
    const id = dayjs().year() + 1 - place;
    return { id, tenNam: `Năm ${id}`, ...(place === 1 && { nam: id }) };
  });

/** Choices that identify a period within its kind; `field` is the field of the filter. */
export const periodChoices = [
  {
    field: 'thang',
    title: 'Chọn tháng',
    items: LIST_MONTH.map(({ id, tenThang: name }) => ({ id, name })),
  },
  { field: 'quy', title: 'Chọn quý', items: LIST_QUARTER.map(({ id, tenQuy: name }) => ({ id, name })) },
  {
    field: 'banNien',
    title: 'Chọn nửa năm',
    items: LIST_PART_YEAR.map(({ id, tenLoaiBanNien: name }) => ({ id, name })),
  },
  {
    field: 'nam',
    title: 'Chọn năm',
    // A getter, as the app may stay open past the end of the year.
    get items() {
      return LIST_YEAR().map(({ id, tenNam: name }) => ({ id, name }));
    },
  },
] as const;

/** Months a period lasts, and the field that names it within its year. */
const lengths: Record<string, [months: number, field?: 'thang' | 'quy' | 'banNien']> = {
  KTTD_ListMonth: [1, 'thang'],
  KTTD_ListQuater: [3, 'quy'],
  KTTD_ListPartYear: [6, 'banNien'],
  KTTD_ListYear: [12],
};

/** The last period of a kind that is over: its rewards are the ones to decide on. */
export function lastPeriod(
  { id: loai, typeName }: (typeof LIST_TYPE_PARAM)[number],
  today: ReturnType<typeof dayjs>,
): KhenThuongFilter {
  if (typeName === 'KTTD_ListDate') return { loai, ngay: today.subtract(1, 'day').format('YYYY-MM-DD') };
  if (!lengths[typeName]) return { loai };
  const [months, field] = lengths[typeName];
  const within = today.startOf('month').subtract(months, 'month');
  const place = Math.floor(within.month() / months) + 1;
  return { loai, ...(field && { [field]: place }), nam: within.year() };
}
