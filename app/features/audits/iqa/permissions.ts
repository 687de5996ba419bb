import { hasRight } from '@/utils/PermissionHelpers';

export const showIQA = hasRight('iqaView');
/** Plans audits, scores and submits them. */
export const canUpdateIQA = hasRight('iqaUpdate');
export const canApproval1IQA = hasRight('iqaApproval1');
export const canApproval2IQA = hasRight('iqaApproval2');
/** Rights to confirm repairs, for the branch and for the company. */
export const canUpdateCAPBranch = hasRight('iqaCapBranch');
export const canUpdateCAPCo = hasRight('iqaCapCompany');
