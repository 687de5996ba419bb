import { likeSample, maybe } from '@/store/told';

const relative = {
  id: 0,
  /** Set where the relative works for the company too. */
  maNS_ID: maybe(0),
  quanHeID: 0,
  tenQuanHe: '',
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
export type RelativeRecord = Omit<Relative, 'id' | 'tenQuanHe' | 'maNS_ID'> & { maNS_ID: number | null };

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

const entries: Record<string, object> = { family: relative, companies: employer };

/** What stands in a section depends on its type. */
export const readSections = (reply: unknown) =>
  likeSample([{ type: '', title: '' }], reply).map(
    section => likeSample({ data: [entries[section.type] ?? line] }, section) as unknown as ProfileSection,
  );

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
