/*
 * Carries no data of its own; the screen holds search and selection.
 */
import { featureSlice } from '@/store/featureSlice';

export const AdminPasswordSlice = featureSlice('AdminPassword', {});
