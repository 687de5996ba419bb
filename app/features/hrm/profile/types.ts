import type { Told } from '@/utils/common';

export interface Relative {
  id: number;
  /** Set where the relative works for the company too. */
  maNS_ID?: number | null;
  quanHeID: number;
  tenQuanHe?: string | null;
  hoTen: string;
  /** "DD/MM/YYYY" */
  ngaySinh: string;
  /** True for men. */
  gioiTinh: boolean;
  dienThoai?: string | null;
  diaChi?: string | null;
  soCMT?: string | null;
}

export type RelativeRecord = Omit<Relative, 'id' | 'tenQuanHe'>;

export interface FormerEmployer {
  id: number;
  tenCongTy: string;
  congViec?: string | null;
  /** "DD/MM/YYYY", as the day it ended. */
  tuNgay: string;
  denNgay: string;
  lyDoNghi?: string | null;
}

export type FormerEmployerRecord = Omit<FormerEmployer, 'id'>;

/** A part of somebody's personnel record. Only relatives and former employers can be changed. */
export type ProfileSection =
  | { type: 'family'; title: string; data: Told<Relative> }
  | { type: 'companies'; title: string; data: Told<FormerEmployer> }
  | { type: 'personal' | 'work'; title: string; data: Told<{ label: string; value?: string | null }> };

export interface RelationKind {
  id: number;
  tenQuanHe: string;
}

/** A colleague found by personnel code, to be linked as a relative. */
export interface RelativeCandidate {
  maNS_ID: number;
  maNS: string;
  hoDem: string;
  ten: string;
  ngaySinh?: string | null;
  gioiTinh?: boolean | null;
  dienThoai?: string | null;
  soCMT?: string | null;
  diaChi?: string | null;
}
