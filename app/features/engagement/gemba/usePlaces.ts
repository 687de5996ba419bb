import { useCallback } from 'react';

import { unknownText } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';
import replaceChiNhanh from '@/utils/shorteners';

import { getDonViBoPhan } from './actions';

/** Short name of a unit, without the words that all units share; empty if it isn't known. */
export const unitName = (units: readonly { donViID: number; tenDonVi: string }[], donViID: number) =>
  replaceChiNhanh(units.find(unit => unit.donViID === donViID)?.tenDonVi);

/** Units and areas, with the state of their request, and a function that names the unit of a finding. */
export function usePlaces() {
  const places = useAppSelector(state => state.GembaDetailReducer);
  const { lstDonVi } = places;
  const read = useLoad(getDonViBoPhan(), { reloads: false });
  const { state } = read;
  const placeOf = useCallback(
    ({ donViID }: { donViID: number }) => unitName(lstDonVi, donViID) || unknownText({ state }),
    [lstDonVi, state],
  );
  return { ...places, read, placeOf };
}
