/*
 * Action that asks for the list of transfer notes, with `ConvertSagas` imported on demand by the
 * function passed along.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PhieuXuatChuyenFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ConvertSagas);

export const getListBillConvert = action(
  'GET_LIST_BILL_CONVERT',
  (query: PhieuXuatChuyenFilter, loadMore: boolean) => ({ query, loadMore }),
);
