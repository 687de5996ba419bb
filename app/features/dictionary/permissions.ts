import { hasRight } from '@/utils/PermissionHelpers';

export const canViewDictionary = hasRight('dictionaryView');
/** Entries of every type. */
export const canAdminDictionary = hasRight('dictionaryAdmin');
/** Entries of the first type alone. */
export const canAddEditDictionary = hasRight('dictionaryAddEdit');
