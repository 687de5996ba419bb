import { hasRight } from '@/utils/PermissionHelpers';

const canViewDictionary = hasRight('dictionaryView');
const hasReportFunction = hasRight('reportView');

/** Users with reports have those in this tab instead. */
export const showDictionaryTab = () => !hasReportFunction() && canViewDictionary();
/** Entries of every type. */
export const canAdminDictionary = hasRight('dictionaryAdmin');
/** Entries of the first type alone. */
export const canAddEditDictionary = hasRight('dictionaryAddEdit');
