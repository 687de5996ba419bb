/*
 * Defines the action that asks for models; its sagas come through a dynamic import.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ModelManagerSagas);

export const getListModelStart = action(
  'GET_LIST_MODEL_START',
  (query: { search: string }, loadMore: boolean) => ({ query, loadMore }),
);
