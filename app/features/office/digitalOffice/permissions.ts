import { hasRight } from '@/utils/PermissionHelpers';

/** Who has the digital office among the tabs, in the place of the news. */
export const showDocument = hasRight('documentView');
