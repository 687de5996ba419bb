import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DeliverFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DeliverAndReceiveSagas);

export const getListDeliverAndReciveProduct = action(
  'GET_LIST_DELIVER_AND_RECEIVE_PRODUCT',
  (query: DeliverFilter, loadMore: boolean) => ({ query, loadMore }),
);
