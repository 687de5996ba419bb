import { dialogs } from '@/notices/dialogs';
import { hasRightOrZelta } from '@/utils/PermissionHelpers';

export const canUpdateCustomerComeIn = hasRightOrZelta('updateCustomerComeIn');
export const canUpdateCustomerCategory = hasRightOrZelta('updateCustomerCategory');

/** Calls `act`, or tells the user that they don't have the right. */
export const ifAllowed = (allowed: boolean, act: () => void) =>
  allowed ? act() : void dialogs.tell('Cảnh báo', 'Tài khoản chưa được phân quyền', 'warning');
