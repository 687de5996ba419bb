import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';
import replaceChiNhanh from '@/utils/shorteners';

import { getDonViBoPhan } from './actions';

/** Units and areas, with the state of their request. */
export function usePlaces() {
  const places = useAppSelector(state => state.GembaDetailReducer);
  const read = useLoad(getDonViBoPhan(), { reloads: false });
  return { ...places, read };
}

/** Short name of a unit, without the words that all units share; its ID if the name isn't known. */
export const unitName = (units: readonly { donViID: number; tenDonVi: string }[], donViID: number) =>
  replaceChiNhanh(units.find(unit => unit.donViID === donViID)?.tenDonVi) || String(donViID);
