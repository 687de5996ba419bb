import { useEffect, useEffectEvent, useRef } from 'react';

import { useSliceStatus } from '@/components/screens/BusyAndError';
import { dispatch } from '@/store/hooks';

import { getOTDetail } from './actions';
import { OTDetailSlice } from './slice';
import type { OTDetail } from './types';

/**
 * A change that failed may be stored all the same. Gives what to call with its request, which is read again once
 * the user has read the error.
 */
export function useDoubt(take: (request: OTDetail) => void) {
  const { errorMessage } = useSliceStatus(OTDetailSlice);
  const inDoubt = useRef<number>(undefined);
  const settle = useEffectEvent(() => {
    const idThemGio = inDoubt.current;
    if (idThemGio === undefined) return;
    inDoubt.current = undefined;
    dispatch(getOTDetail(idThemGio, take));
  });
  useEffect(() => {
    if (!errorMessage) settle();
  }, [errorMessage]);
  return (idThemGio: number) => {
    inDoubt.current = idThemGio;
  };
}
