/*
 * Turns the names of two rights into reusable checks.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canSmartInventory = hasRight('smartInventory');
export const canConvertSmartInventory = hasRight('convertSmartInventory');
