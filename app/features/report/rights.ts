/** Which right opens which reports. The back end knows them by the same keys. */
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
  /** Has the figures of the line board counted anew. */
  lineBoard: 'reportCBC',
};
