import type { Person } from '../company';

/** Of the reports on every unit, and on the own one alone. */
export const reportRights = [
  'qcReportAll',
  'qcReportBranch',
  'qcDetailsItemAll',
  'qcDetailsItemBranch',
] as const;

/** Whether somebody may read about a unit. */
export const sees = ({ permissions, donviID }: Person, donViID: number) =>
  permissions.includes('qcReportAll') || donViID === donviID;
