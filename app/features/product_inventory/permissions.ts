import { hasRight } from '@/utils/PermissionHelpers';

export const canImportProduct = hasRight('importProduct');
/** Confirms, deletes and re-dates imports, and moves goods between POs. */
export const canApprovalProduct = hasRight('approvalProduct');
