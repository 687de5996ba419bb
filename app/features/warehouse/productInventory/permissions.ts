import { hasRight } from '@/utils/PermissionHelpers';

export const canImportProduct = hasRight('importProduct');
/** Confirms, deletes and re-dates imports, and moves goods between POs. */
export const canApprovalProduct = hasRight('approvalProduct');
export const canDeleteHistoryExport = hasRight('deleteHistoryExport');
/** Changes what was delivered on former days too. */
export const isAdminDeliverAndReceive = hasRight('adminDeliverAndReceive');
