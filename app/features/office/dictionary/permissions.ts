import { hasRight } from '@/utils/PermissionHelpers';

const canViewDictionary = hasRight('dictionaryView');
const hasReportFunction = hasRight('reportView');

/** Reports take its place among the tabs. */
export const showDictionaryTab = () => !hasReportFunction() && canViewDictionary();
/** Entries of every type. */
export const canAdminDictionary = hasRight('dictionaryAdmin');
/** Entries of the first type alone. */
export const canAddEditDictionary = hasRight('dictionaryAddEdit');
