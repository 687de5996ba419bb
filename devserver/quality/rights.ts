import type { Person } from '../company';

/** Rights to the reports: "All" for every unit, "Branch" for the user's own. */
export const reportRights = [
  'qcReportAll',
  'qcReportBranch',
  'qcDetailsItemAll',
  'qcDetailsItemBranch',
] as const;

/** True if a person may see reports about this unit. */
export const sees = ({ permissions, donviID }: Person, donViID: number) =>
  permissions.includes('qcReportAll') || donViID === donviID;
