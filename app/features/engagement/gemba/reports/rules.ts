import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';
import { textMatches } from '@/utils/vietnamese';

import type { GembaBranchReport, GembaBranchRow, GembaNotEnteredRow } from '../types';

interface Reported {
  hoTen: string;
  tenChucVu: string;
  tenDonVi: string;
  stt_DonVi: number;
}

/** The people of a unit. */
export interface UnitRows<Row> {
  title: string;
  data: Row[];
}

export const matching = <Row extends Reported>(rows: readonly Row[], search: string) =>
  rows.filter(({ hoTen, tenChucVu }) => [hoTen, tenChucVu].some(text => textMatches(text, search)));

/** Groups people by unit, in the report's order of units. */
export const inUnits = <Row extends Reported>(rows: readonly Row[]): UnitRows<Row>[] =>
  sectionsBy(rows, ({ tenDonVi }) => tenDonVi.toUpperCase()).sort(
    (a, b) => a.data[0].stt_DonVi - b.data[0].stt_DonVi,
  );

export const notEnteredUnits = (rows: readonly GembaNotEnteredRow[]): UnitRows<GembaNotEnteredRow>[] =>
  sectionsBy(rows, ({ tenDonVi }) => tenDonVi);

/** ID of the row with the totals of all branches. */
export const ALL_BRANCHES = 0;

export const withTotal = (rows: readonly GembaBranchRow[], tenDonVi: string): GembaBranchRow[] =>
  rows.length
    ? [
        ...rows,
        {
          donViID: ALL_BRANCHES,
          tenDonVi,
          soLuong: sumOf(rows, ({ soLuong }) => soLuong),
          daXuLy: sumOf(rows, ({ daXuLy }) => daXuLy),
        },
      ]
    : [];

/** The departments of a branch, then its areas. */
export const partsOf = ({ phongBan, khuVuc }: GembaBranchReport, donViID: number) =>
  [
    ...phongBan.map(({ tenPhongBan, ...part }) => ({ ...part, name: tenPhongBan })),
    ...khuVuc.map(({ tenKhuVuc, ...part }) => ({ ...part, name: tenKhuVuc })),
  ].filter(part => part.donViID === donViID);
