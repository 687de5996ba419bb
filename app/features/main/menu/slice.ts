/*
 * Creates the menu's slice, adding no fields of its own.
 */
import { featureSlice } from '@/store/featureSlice';

export const MenuSlice = featureSlice('Menu', {});
