import { hasRight } from '@/utils/PermissionHelpers';

export const isQCInEndLine = hasRight('qcInEndLine');
/** Checks the lines of every unit, not only those of the own one. */
export const isQCLineAll = hasRight('qcLineAll');
/** Compares labels with their sample, and reads the reports about it. */
export const canViewLayoutMac = hasRight('layoutMacView');
export const canViewPreFinal_Final = hasRight('preFinalView');

export const showQCReportAll = hasRight('qcReportAll');
/** Reports on the own branch alone. */
export const showQCReportBranch = hasRight('qcReportBranch');
export const showQCReport = () => showQCReportAll() || showQCReportBranch();

export const showQCDetailsItemAll = hasRight('qcDetailsItemAll');
export const showQCDetailsItemBranch = hasRight('qcDetailsItemBranch');
export const showQCDetailsItem = () => showQCDetailsItemAll() || showQCDetailsItemBranch();

/** Whether the menu of the sewing lines holds anything for the user. */
export const usesQCMenu = () => isQCInEndLine() || showQCReport() || showQCDetailsItem();

/** Receives samples for tests: enters how many came, and confirms or refuses the order. */
export const canUpdateLabTest = hasRight('labTestUpdate');
export const canAdminLabTest = hasRight('labTestAdmin');
