import type { Right } from '@/config/rights';

/** Which right opens which reports. */
export const rights = {
  /** The list of all reports. */
  list: 'reportView',
  /** A page of its own for managers. */
  dashboard: 'aiDashboardView',
  production: 'reportSanXuat',
  productionByDay: 'reportSanXuatNgay',
  revenue: 'reportKinhDoanh',
  productivity: 'reportLaborProductivity',
  profit: 'reportProfitAndLoss',
  /** Says which months of it are approved. */
  approveProfit: 'adminLockProfit',
  cash: 'reportCashFollowView',
  people: 'reportLaborManager',
  meals: 'reportMealManager',
  /** May make the back end recalculate the figures of the line board. */
  lineBoard: 'reportCBC',
} satisfies Record<string, Right>;
