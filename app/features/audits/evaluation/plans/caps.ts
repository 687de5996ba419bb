/*
 * Provides the choices for filtering faults by auditor and by kind, and the test that applies
 * both.
 */
import type { EVLCapItem } from './types';

/**
 * Negative because 0 is a real kind below; compare with `ALL` rather than testing for a falsy
 * value.
 */
export const ALL = -1;

/** The unit for labour protection; all others look after social responsibility. */
const BHLD = 59;

export const auditors = [
  { id: ALL, name: 'Tất cả' },
  { id: 1, name: 'TNXH' },
  { id: 2, name: 'BHLĐ' },
];
export const kinds = [
  { id: ALL, name: 'Tất cả' },
  { id: 0, name: 'Nội bộ' },
  { id: 1, name: 'Khách hàng' },
];

type Told = Pick<EVLCapItem, 'idDonViDG' | 'loaiDanhGia'>;

/**
 * Auditor 2 lets only unit 59 pass, and auditor 1 only the other units.
 */
export const isShown = ({ idDonViDG, loaiDanhGia }: Told, auditor: number, kind: number) =>
  (auditor === ALL || (idDonViDG === BHLD) === (auditor === 2)) && (kind === ALL || loaiDanhGia === kind);
