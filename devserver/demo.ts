/** Invented places, goods and people for the demo records, and the few things every list of them needs. */

export const branches = [
  { maCN: '01', tenCN: 'Xưởng may Bình Minh' },
  { maCN: '02', tenCN: 'Xưởng may Sông Hậu' },
  { maCN: '03', tenCN: 'Xưởng may Đồng Xanh' },
];

/** The same branches where they count as units of production; the demo people work in the first. */
export const units = branches.map(({ maCN, tenCN }, place) => ({
  donViID: 101 + place,
  maDonVi: maCN,
  tenDonVi: tenCN,
}));

export const customers = ['Nordhaven Apparel', 'Kisaragi Wear', 'Blue Finch Co.', 'Lumo Outdoor'];
export const items = ['AK-2201', 'AK-2207', 'QJ-118', 'QJ-120', 'SM-905', 'SM-911', 'VD-330', 'VD-341'];
export const people = [
  'Nguyễn Hoàng Sơn',
  'Bùi Thị Thanh',
  'Trương Gia Huy',
  'Đặng Mỹ Linh',
  'Phan Quốc Việt',
];

/** The same pick for the same number, so that the demo looks alike at every start. */
export const pick = <T>(list: readonly T[], number: number): T => list[number % list.length];

export const times = <T>(count: number, make: (number: number) => T): T[] =>
  Array.from({ length: count }, (_, number) => make(number + 1));

const VIETNAM = 7 * 3_600_000;

/** A moment some days from today, which is Vietnam's day, as the back end writes it. */
export const day = (offset: number, hour = 8) => {
  const date = new Date(Date.now() + VIETNAM + offset * 86_400_000);
  date.setUTCHours(hour - 7, 0, 0, 0);
  return date.toISOString();
};

/** "DD/MM/YYYY HH:mm", in Vietnam. */
export function written(date: string | number) {
  const [year, month, dayOfMonth, time] = new Date(new Date(date).getTime() + VIETNAM)
    .toISOString()
    .split(/[-T]/);
  return `${dayOfMonth}/${month}/${year} ${time.slice(0, 5)}`;
}

/** One page of a list; the app counts from 1. */
export const page = <T>(rows: T[], { page = '1' }: Record<string, string>, size: number): T[] =>
  rows.slice((Number(page) - 1) * size, Number(page) * size);

const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase();

export const found = (search: string | undefined, ...texts: (string | null | undefined)[]) =>
  texts.some(text => fold(text ?? '').includes(fold(search ?? '')));

/** Whether a record passes a filter, of which some values stand for all. */
export const passes = (wanted: string | undefined, value: unknown, ...all: string[]) =>
  wanted === undefined || wanted === '' || all.includes(wanted) || wanted === String(value);
