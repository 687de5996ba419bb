import { useMemo, useState } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector, useUser } from '@/store/hooks';

import { showQCReportAll } from '../permissions';
import { getDSDonViPhongBanQC } from '../qcLine/actions';

/** The units a report can be about, with their lines. At first it is the user's own, which for many is the only one. */
export function useProductionUnits() {
  const { dsDonVi, dsPhongBan } = useAppSelector(state => state.QCLineReducer);
  const { donviID } = useUser();
  const [chosen, choose] = useState<number>();
  const { state, reload } = useLoad(getDSDonViPhongBanQC(), { reloads: false });
  const all = useMemo(
    () =>
      dsDonVi.map(unit => ({
        ...unit,
        phongBan: dsPhongBan.filter(({ maDonVi }) => maDonVi === unit.maDonVi),
      })),
    [dsDonVi, dsPhongBan],
  );
  const own = all.find(unit => donviID !== undefined && [unit.donViID, unit.donViID_NV].includes(donviID));
  const units = showQCReportAll() ? all : own ? [own] : [];
  return {
    units,
    unit: units.find(({ donViID }) => donViID === chosen) ?? own ?? units[0],
    choose,
    state,
    reload,
  };
}
