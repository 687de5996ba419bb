import { hasRight } from '@/utils/PermissionHelpers';

export const canImportProduct = hasRight('importProduct');
/** Allows the user to confirm, delete and re-date imports, and to move goods between POs. */
export const canApprovalProduct = hasRight('approvalProduct');
export const canDeleteHistoryExport = hasRight('deleteHistoryExport');
/** Allows the user to change handovers of past days, too. */
export const isAdminDeliverAndReceive = hasRight('adminDeliverAndReceive');
