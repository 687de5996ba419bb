import { featureSlice } from '@/store/featureSlice';

export const MenuSlice = featureSlice('Menu', 'app/features/menu/', 'MENU_VIEW', {});
