import { useState } from 'react';

import { useRead } from '@/components/hooks/useRead';
import { useAppSelector, useUser } from '@/store/hooks';

import { getDonViSanXuat } from './actions';

/** The units a report can be about. At first it is the user's own. */
export function useProductionUnits() {
  const { dsDonVi } = useAppSelector(state => state.QCDashboardReducer);
  const { donviID } = useUser();
  const [chosen, choose] = useState<number>();
  const { state, reload } = useRead(getDonViSanXuat(), { reloads: false });
  const find = (wanted: number | undefined) => dsDonVi.find(({ donViID }) => donViID === wanted);
  return {
    units: dsDonVi,
    unit: find(chosen) ?? find(donviID) ?? dsDonVi[0],
    choose,
    state,
    reload,
  };
}
