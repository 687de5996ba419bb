import { hasRight } from '@/utils/PermissionHelpers';

export const isQCInEndLine = hasRight('qcInEndLine');
/** Checks the lines of every unit, not only those of the own one. */
export const isQCLineAll = hasRight('qcLineAll');
/** Compares labels with their sample, and reads the reports about it. */
export const canViewLayoutMac = hasRight('layoutMacView');
