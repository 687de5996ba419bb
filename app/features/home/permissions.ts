import { hasOneOf, hasRight } from '@/utils/PermissionHelpers';

export const canViewAIDashboard = hasRight('aiDashboardView');
export const showDocument = hasRight('documentView');
export const showNews = hasRight('newsView');
export const hasReportFunction = hasRight('reportView');
export const canViewDictionary = hasRight('dictionaryView');
/** The tab bar in white. */
export const canViewMenuWhite = hasRight('menuWhite');
export const canAdminPatrol = hasRight('patrolAdmin');

const REPORTS = [
  'reportSanXuat',
  'reportKinhDoanh',
  'reportLaborProductivity',
  'reportCashFollowView',
  'reportCBC',
  'reportDeviceLocation',
  'reportDeviceFixedTime',
  'reportLaborManager',
];
export const showReport = (permissions?: string[]) => hasOneOf(REPORTS, permissions);
