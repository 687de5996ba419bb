import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';
import replaceChiNhanh from '@/utils/shorteners';

import { getDonViBoPhan } from './actions';

/** Units and areas, and how they are read. */
export function usePlaces() {
  const places = useAppSelector(state => state.GembaDetailReducer);
  const read = useLoad(getDonViBoPhan(), { reloads: false });
  return { ...places, read };
}

/** Without the words that all units share; its number as long as it isn't known by name. */
export const unitName = (units: readonly { donViID: number; tenDonVi: string }[], donViID: number) =>
  replaceChiNhanh(units.find(unit => unit.donViID === donViID)?.tenDonVi) || String(donViID);
