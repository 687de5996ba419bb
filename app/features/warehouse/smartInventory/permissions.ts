import { hasRight } from '@/utils/PermissionHelpers';

export const canSmartInventory = hasRight('smartInventory');
export const canConvertSmartInventory = hasRight('convertSmartInventory');

export const NO_RIGHT = 'Tài khoản chưa được phân quyền';
