/*
 * Fetches the units and narrows them to the branches. The result is memoized, so the array stays
 * the same until other data comes.
 */
import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';

import { getDS_ChiNhanh } from '../units';
import { branchesOf } from './rules';
import type { Branches } from './types';

/** The branches by their short names. */
export function useBranches(): Branches {
  const { data, state, reload } = useFetch(getDS_ChiNhanh(), { reloads: false });
  return { data: useMemo(() => data && branchesOf(data.lst_donvi), [data]), state, reload };
}
