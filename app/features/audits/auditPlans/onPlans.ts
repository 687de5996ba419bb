import type { StaleCheck } from '@/store/staleCheck';

import type { AuditPlan } from './types';

/**
 * Options for decisions on an audit. Before one is sent, the list is reloaded, to check whether the audit's
 * status, criteria or score have changed. Decisions on different audits can run in parallel.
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
