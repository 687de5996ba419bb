import { useState } from 'react';

import { type Reading, useRead } from '@/components/hooks/useRead';
import { useAppSelector } from '@/store/hooks';

import { getListKeHoachCatNgay } from './actions';
import { findPlan, planDay } from './plans';

type Of = App.Routes['SpreadingList'];

/** What tells the plan that a screen is about. */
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
 * The plan being spread. The list may have gone on to another day or branch: who has the plan keeps it, and otherwise
 * it is read again.
 */
export function usePlan(of: Of) {
  const listed = useAppSelector(state => findPlan(state.CutPlanReducer.plans, of));
  const [plan, setPlan] = useState(listed);
  if (listed && listed !== plan) setPlan(listed);
  const isMissing = !plan && of.ngayKeHoach != null;
  const { state, reload }: Reading = useRead(
    isMissing ? getListKeHoachCatNgay(of.maChiNhanh, planDay(of.ngayKeHoach)) : undefined,
    { reloads: false },
  );
  return { reply: plan, state, reload };
}
