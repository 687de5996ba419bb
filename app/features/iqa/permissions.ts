import { hasRight } from '@/utils/PermissionHelpers';

export const showIQA = hasRight('iqaView');
