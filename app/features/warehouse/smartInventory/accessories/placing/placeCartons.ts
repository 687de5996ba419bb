import { replace } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';

import { ifMayUpdate } from '../permissions';
import type { CartonItem } from '../types';
import { updateLocationReceivedDataSuccess } from './slice';

/** Goes on to the screen that puts cartons on a location, with these, in place of where they were chosen. */
export const placeCartons = (listCarton: CartonItem[]) =>
  ifMayUpdate(() => {
    dispatch(updateLocationReceivedDataSuccess({ listCarton }));
    replace('KhoPL_CapNhat_ViTri');
  }, 'Tài khoàn chưa được phân quyền');
