import type { StaleCheck } from '@/store/staleCheck';

import type { AuditPlan } from './types';

/**
 * What is decided about an audit rests on the list it stands in: how far it has come, what it checks, and how it did. Those of
 * several audits go on side by side.
 */
export const onPlans = <List>(askPlans: (list: List) => Promise<{ data: AuditPlan[] }>) => ({
  keyOf: ({ idKeHoach }: AuditPlan) => idKeHoach,
  staleCheck: {
    read: async ({ idKeHoach }, list) =>
      (await askPlans(list)).data.find(plan => plan.idKeHoach === idKeHoach),
    compareBy: ({ trangThaiKeHoach, trangThaiThucTe, idBoTieuChi, soTieuChi, tongDiem }) => [
      trangThaiKeHoach,
      trangThaiThucTe,
      idBoTieuChi,
      soTieuChi,
      tongDiem,
    ],
  } satisfies StaleCheck<[plan: AuditPlan, list: List]>,
});
