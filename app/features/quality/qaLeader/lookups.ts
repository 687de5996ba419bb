import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';

import { onGetListNguyenNhan_GiaiPhap } from './actions';
import { getDS_ChiNhanh_PB } from './requests';
import type { SewingTeam } from './types';

/**
 * Units with their teams, and the items they sew; loaded by the first screen that needs them. Call this in the
 * screen, not in one of its fields or sheets: those would send a second request while the first is in flight.
 */
export function useUnits() {
  const { lst_dv_pb: units, maHang_QALeader: items } = useAppSelector(state => state.QALeaderReducer);
  const read = useLoad(units.length ? undefined : getDS_ChiNhanh_PB(), { reloads: false });
  return { units, items, read };
}

/** A sewing team and its branch, by ID: notifications don't contain their names. */
export function useTeam(phongBanID: number | undefined) {
  const units = useAppSelector(state => state.QALeaderReducer.lst_dv_pb);
  useLoad(phongBanID === undefined || units.length ? undefined : getDS_ChiNhanh_PB(), { reloads: false });
  const isIt = (team: SewingTeam) => team.phongBanID === Number(phongBanID);
  const unit = units.find(({ phongban }) => phongban.some(isIt));
  return { tenPhongBan: unit?.phongban.find(isIt)?.tenBoPhan, tenChiNhanh: unit?.tenDonVi };
}

/** Causes of errors with their solutions; loaded like the units in `useUnits`. */
export function useCauses() {
  const causes = useAppSelector(state => state.QALeaderReducer.nguyenNhan_GiaiPhap);
  const read = useLoad(causes.length ? undefined : onGetListNguyenNhan_GiaiPhap(), { reloads: false });
  return { causes, read };
}
