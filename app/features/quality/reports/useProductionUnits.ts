import { useState } from 'react';

import { useRead } from '@/components/hooks/useRead';
import { useAppSelector, useUser } from '@/store/hooks';

import { showQCReportAll } from '../permissions';
import { getDonViSanXuat } from './actions';

/** The units a report can be about. At first it is the user's own, which for many is the only one. */
export function useProductionUnits() {
  const { dsDonVi } = useAppSelector(state => state.QCDashboardReducer);
  const { donviID } = useUser();
  const [chosen, choose] = useState<number>();
  const { state, reload } = useRead(getDonViSanXuat(), { reloads: false });
  const own = dsDonVi.find(
    unit => donviID !== undefined && [unit.donViID, unit.donViID_NV].includes(donviID),
  );
  const units = showQCReportAll() ? dsDonVi : own ? [own] : [];
  return {
    units,
    unit: units.find(({ donViID }) => donViID === chosen) ?? own ?? units[0],
    choose,
    state,
    reload,
  };
}
