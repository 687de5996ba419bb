import { hasRight } from '@/utils/PermissionHelpers';

export const isQCInEndLine = hasRight('qcInEndLine');
/** Checks the lines of every unit, not only those of the own one. */
export const isQCLineAll = hasRight('qcLineAll');
