/*
 * Describes the filter for exchange requests and turns it into the query that is sent. Within the
 * filter `ALL_UNITS` stands for no choice of unit; the query expresses the same with an empty
 * code.
 */
import type { Period } from '@/components/dates/PeriodSheet';

import type { DonViItem } from '../types';
import { ALL_UNITS } from '../units';
import type { ExchangeQuery } from './types';

export interface ExchangeFilter {
  /** Missing for any time. */
  period?: Period;
  donvi: DonViItem;
  maNS: string;
}

/**
 * Has no `period`, which means any time.
 */
export const noFilter: ExchangeFilter = { donvi: ALL_UNITS, maNS: '' };

/**
 * Spaces alone don't count as a code, in line with `exchangeQuery`, which trims it.
 */
export const isNarrowed = ({ period, donvi, maNS }: ExchangeFilter) =>
  period !== undefined || donvi.maDonVi !== ALL_UNITS.maDonVi || maNS.trim() !== '';

/**
 * Without a filter, queries the user's own branch. Only administrators (`looksBeyond`) can query other
 * branches.
 */
export function exchangeQuery(
  filter: ExchangeFilter | undefined,
  ownBranch: string,
  looksBeyond: boolean,
): ExchangeQuery {
  // No filter differs from `noFilter`: an administrator gets the own branch here, but all branches
  // with `noFilter`.
  if (!filter) return { type: 'chi_nhanh', maNS: '', maChiNhanh: ownBranch, dateFrom: '', dateTo: '' };
  const { period, donvi, maNS } = filter;
  // If an administrator picks unit 'X1', 'X1' is queried, and `ALL_UNITS` gives ''. Anybody else
  // gets `ownBranch` whatever was chosen.
  const chosen = donvi.maDonVi === ALL_UNITS.maDonVi ? '' : donvi.maDonVi;
  return {
    type: 'all',
    maNS: maNS.trim(),
    maChiNhanh: looksBeyond ? chosen : ownBranch,
    dateFrom: period?.from.format('YYYY-MM-DD') ?? '',
    dateTo: period?.to.format('YYYY-MM-DD') ?? '',
  };
}
