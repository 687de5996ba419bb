import { useState } from 'react';

import { type Loadable, useLoad } from '@/components/hooks/useLoad';
import { useAppSelector } from '@/store/hooks';

import { getListKeHoachCatNgay } from './actions';
import { findPlan, planDay } from './plans';

type Of = App.Routes['SpreadingList'];

/** Route params that identify a plan. */
export const routeOf = (plan: Required<Of>): Required<Of> => ({
  id_SoDo: plan.id_SoDo,
  id_GhepCo_KeHoach: plan.id_GhepCo_KeHoach,
  ngayKeHoach: plan.ngayKeHoach,
  tenMau_SanPham: plan.tenMau_SanPham,
  tenMau_VatTu: plan.tenMau_VatTu,
  dauBan: plan.dauBan,
  maChiNhanh: plan.maChiNhanh,
});

/**
 * Plan whose lays the screen shows. The screen keeps it when the slice loads another day or branch. If it isn't
 * in the slice at first, it is loaded.
 */
export function usePlan(of: Of) {
  const listed = useAppSelector(state => findPlan(state.CutPlanReducer.plans, of));
  const [plan, setPlan] = useState(listed);
  if (listed && listed !== plan) setPlan(listed);
  const isMissing = !plan && of.ngayKeHoach != null;
  const { state, reload }: Loadable = useLoad(
    isMissing ? getListKeHoachCatNgay(of.maChiNhanh, planDay(of.ngayKeHoach)) : undefined,
    { reloads: false },
  );
  return { data: plan, state, reload };
}
