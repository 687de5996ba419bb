import { useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';

import { onGetListNguyenNhan_GiaiPhap } from './actions';
import { getDS_ChiNhanh_PB } from './requests';
import type { SewingTeam } from './types';

/**
 * The units with their teams, and the items they sew: read by whichever screen needs them first. It stands in the screen,
 * not in a field or sheet of it: those would ask again while the reply is on its way.
 */
export function useUnits() {
  const { lst_dv_pb: units, maHang_QALeader: items } = useAppSelector(state => state.QALeaderReducer);
  const read = useLoad(units.length ? undefined : getDS_ChiNhanh_PB(), { reloads: false });
  return { units, items, read };
}

/** A sewing team and its branch by its id: messages tell no names. */
export function useTeam(phongBanID: number | undefined) {
  const units = useAppSelector(state => state.QALeaderReducer.lst_dv_pb);
  useLoad(phongBanID === undefined || units.length ? undefined : getDS_ChiNhanh_PB(), { reloads: false });
  const isIt = (team: SewingTeam) => team.phongBanID === Number(phongBanID);
  const unit = units.find(({ phongban }) => phongban.some(isIt));
  return { tenPhongBan: unit?.phongban.find(isIt)?.tenBoPhan, tenChiNhanh: unit?.tenDonVi };
}

/** The causes of errors with their solutions, read in the same way. */
export function useCauses() {
  const causes = useAppSelector(state => state.QALeaderReducer.nguyenNhan_GiaiPhap);
  const read = useLoad(causes.length ? undefined : onGetListNguyenNhan_GiaiPhap(), { reloads: false });
  return { causes, read };
}
