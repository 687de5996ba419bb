import { useRead } from '@/components/hooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { onGetListNguyenNhan_GiaiPhap } from './actions';
import { getDS_ChiNhanh_PB } from './requests';

/**
 * The units with their teams, and the items they sew: read by whichever screen needs them first. It stands in the screen,
 * not in a field or sheet of it: those would ask again while the reply is on its way.
 */
export function useUnits() {
  const { lst_dv_pb: units, maHang_QALeader: items } = useAppSelector(state => state.QALeaderReducer);
  const read = useRead(units.length ? undefined : getDS_ChiNhanh_PB(), { reloads: false });
  return { units, items, read };
}

/** The causes of errors with their solutions, read in the same way. */
export function useCauses() {
  const causes = useAppSelector(state => state.QALeaderReducer.nguyenNhan_GiaiPhap);
  const read = useRead(causes.length ? undefined : onGetListNguyenNhan_GiaiPhap(), { reloads: false });
  return { causes, read };
}
