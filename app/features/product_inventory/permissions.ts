import { hasRight } from '@/utils/PermissionHelpers';

export const canImportProduct = hasRight('importProduct');
