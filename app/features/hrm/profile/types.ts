import { coerceTo, maybe } from '@/services/response/responseAs';
import { asText } from '@/utils/common';

const relative = {
  id: 0,
  /** Set where the relative works for the company too. */
  maNS_ID: maybe(0),
  /** ID of the relation; its name is in the list of relations. */
  quanHeID: 0,
  hoTen: '',
  /** "DD/MM/YYYY" */
  ngaySinh: '',
  /** True for men. */
  gioiTinh: maybe(false),
  dienThoai: '',
  diaChi: '',
  soCMT: '',
};
export type Relative = typeof relative;
export type RelativeRecord = Omit<Relative, 'id' | 'maNS_ID'> & { maNS_ID: number | null };

const employer = {
  id: 0,
  tenCongTy: '',
  congViec: '',
  /** "DD/MM/YYYY", as the day it ended. */
  tuNgay: '',
  denNgay: '',
  lyDoNghi: '',
};
export type FormerEmployer = typeof employer;
export type FormerEmployerRecord = Omit<FormerEmployer, 'id'>;

const line = { label: '', value: '' };
export type Line = typeof line;

/** Relatives and former employers are kept up to date on the phone. */
export type ChangeableSection =
  | { type: 'family'; title: string; data: Relative[] }
  | { type: 'companies'; title: string; data: FormerEmployer[] };

/** A part of somebody's personnel record. */
export type ProfileSection = ChangeableSection | { type: 'personal' | 'work'; title: string; data: Line[] };

const changeable: Record<string, { title: string; entry: object }> = {
  family: { title: 'Nhân thân', entry: relative },
  companies: { title: 'Công ty cũ', entry: employer },
};

/**
 * The fields of a section depend on its type. Its heading is the string in it, and its entries are the array,
 * as their names differ between back ends.
 */
export const readSections = (reply: unknown) =>
  coerceTo([{ type: '' }], reply).flatMap(({ type, ...others }) => {
    const { title, entry } = changeable[type] ?? {
      title: Object.values(others).find(value => typeof value === 'string'),
      entry: line,
    };
    const { data } = coerceTo({ data: [entry] }, { data: Object.values(others).find(Array.isArray) });
    const says = type in changeable || (data as Line[]).some(({ value }) => value);
    return says ? ({ type, title: asText(title), data } as ProfileSection) : [];
  });

export const relationKind = { id: 0, tenQuanHe: '' };
export type RelationKind = typeof relationKind;

/** A colleague found by personnel code, to be linked as a relative. */
export const relativeCandidate = {
  maNS_ID: 0,
  maNS: '',
  hoDem: '',
  ten: '',
  ngaySinh: '',
  gioiTinh: maybe(false),
  dienThoai: '',
  soCMT: '',
  diaChi: '',
};
export type RelativeCandidate = typeof relativeCandidate;
