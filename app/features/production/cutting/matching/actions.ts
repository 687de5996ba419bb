/*
 * Defines the action that loads the matching lists; its sagas are imported through a function, on
 * demand.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { ItemsQuery } from './requests';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CuttingBtpSagas);

export const getListBtp_TrangChinh = action(
  'CUTTING_BTP_GET_LIST',
  (data: ItemsQuery, loadMore: boolean) => ({ data, loadMore }),
);
