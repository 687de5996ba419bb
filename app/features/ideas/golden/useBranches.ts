import { useMemo } from 'react';

import { useReply } from '@/components/hooks/useReply';

import { getDS_ChiNhanh } from '../units';
import { branchesOf } from './rules';
import type { Branches } from './types';

/** The branches by their short names. */
export function useBranches(): Branches {
  const { reply, state, reload } = useReply(getDS_ChiNhanh(), { reloads: false });
  return { reply: useMemo(() => reply && branchesOf(reply.lst_donvi), [reply]), state, reload };
}
