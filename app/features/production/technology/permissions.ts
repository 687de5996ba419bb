import { hasRight } from '@/utils/PermissionHelpers';

const canAddTechnology = hasRight('technologyAdd');
export const canAdminTechnology = hasRight('technologyAdmin');
export const canCheckTechnology = () => canAddTechnology() || canAdminTechnology();
