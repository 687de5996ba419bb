import { replace } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';

import { ifMayUpdate } from '../permissions';
import type { CartonItem } from '../types';
import { updateLocationReceivedDataSuccess } from './slice';

/** Replaces the current screen with the one that puts these cartons on a location. */
export const placeCartons = (listCarton: CartonItem[]) =>
  ifMayUpdate(() => {
    dispatch(updateLocationReceivedDataSuccess({ listCarton }));
    replace('KhoPL_CapNhat_ViTri');
  }, 'Tài khoàn chưa được phân quyền');
