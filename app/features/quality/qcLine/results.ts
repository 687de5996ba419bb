import type { Figure } from '@/components/charts/figure';
import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import type {
  ChosenError,
  LineCounters,
  MeasuredQuantity,
  QCErrorLine,
  QCErrorRecord,
  QCLineConfig,
  RecordedError,
  ScannedCode,
  TallyEntry,
} from './types';

const changes = {
  passed: { kiemDat: 1 },
  error: { kiemLoi: 1 },
  cancelled: { huyBo: 1 },
  /** A repaired garment was inspected twice. */
  fixed: { kiemDat: 1, kiemLoi: -1, daSua: 1 },
} satisfies Record<string, Partial<LineCounters>>;

export type Outcome = keyof typeof changes;

/** The counters once the back end has stored a result. A garment of yesterday that is repaired isn't among today's errors. */
export function counted(counters: LineCounters, outcome: Outcome): LineCounters {
  const next = { ...counters, tongKiem: counters.tongKiem + 1 };
  for (const [name, change] of Object.entries(changes[outcome]))
    next[name as keyof LineCounters] = Math.max(0, next[name as keyof LineCounters] + change);
  return next;
}

export function tallyWith(tally: TallyEntry[], errors: ChosenError[], phongBanID: number): TallyEntry[] {
  const next = tally.map(entry => ({ ...entry }));
  for (const { maLoi, tenLoi, codeItem, maNguyenNhan, tenNguyenNhan } of errors) {
    const entry = next.find(held => held.maLoi === maLoi);
    if (entry) entry.soLoi++;
    else next.push({ maLoi, tenLoi, codeItem, soLoi: 1, phongBanID, maNguyenNhan, tenNguyenNhan });
  }
  return next;
}

/** Subtracts the errors of a repaired garment. Other garments may still have the same errors. */
export const tallyWithout = <Entry extends Pick<TallyEntry, 'maLoi' | 'soLoi'>>(
  tally: readonly Entry[],
  { errors }: Pick<QCErrorRecord, 'errors'>,
): Entry[] =>
  tally
    .map(entry => ({
      ...entry,
      soLoi: entry.soLoi - errors.filter(({ maLoi }) => maLoi === entry.maLoi).length,
    }))
    .filter(({ soLoi }) => soLoi > 0);

export const causesFigure = (tally: readonly TallyEntry[]): Figure => {
  const causes = sectionsBy(tally, ({ tenNguyenNhan }) => tenNguyenNhan);
  return {
    lying: true,
    categories: causes.map(({ title }) => title),
    series: [{ name: 'Số lỗi', values: causes.map(({ data }) => sumOf(data, ({ soLoi }) => soLoi)) }],
  };
};

export const linesToSend = (
  errors: ChosenError[],
  nguyenNhanGiaiPhap: QCErrorLine['nguyenNhanGiaiPhap'],
): QCErrorLine[] =>
  errors.map(({ idChiTietSP, maLoi, cumID, maNS_ID }) => ({
    chiTiet: idChiTietSP,
    maLoi,
    cumCBC: cumID,
    MaNS_ID_Loi: maNS_ID,
    nguyenNhanGiaiPhap,
  }));

/** Whether the line's counters and errors have this garment in them. */
export const isCountedHere = ({ danChuyen, loaiKiem }: QCErrorRecord, { maHang, qcType }: QCLineConfig) =>
  danChuyen === maHang && loaiKiem === qcType;

export const afterRepair = (
  garment: QCErrorRecord,
  { idChiTietSP, maLoi }: RecordedError,
): QCErrorRecord => ({
  ...garment,
  errors: garment.errors.map(error =>
    error.idChiTietSP === idChiTietSP && error.maLoi === maLoi ? { ...error, daSua: true } : error,
  ),
});

export const isRepaired = ({ errors }: QCErrorRecord) => errors.every(({ daSua }) => daSua);

/** The garment that a label belongs to, where one waits for its repair. */
export const garmentOf = (found: ScannedCode | undefined): QCErrorRecord | undefined =>
  found?.detail?.id ? { ...found.detail, errors: found.errors } : undefined;

/** How many garments were within their tolerances, and how many not. */
export const measuredCounts = ({
  soLuongDat,
  soLuongKhongDat,
  soLuong,
  khongDat,
}: Omit<MeasuredQuantity, 'tenMau' | 'tenCo'>) => [
  soLuongDat ?? (khongDat ? 0 : soLuong),
  soLuongKhongDat ?? (khongDat ? soLuong : 0),
];
