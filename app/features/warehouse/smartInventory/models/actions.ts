import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ModelManagerSlice } from './slice';
import type { ModelItem } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ModelManagerSagas);

export const receivedDataModelManagerSuccess = ModelManagerSlice.actions.modelManagerReceivedDataSuccess;

export const getListModelStart = action(
  'GET_LIST_MODEL_START',
  (param: { search: string }, loadMore: boolean) => ({ param, loadMore }),
);

export const postModelStart = action(
  'POST_MODEL_START',
  (param: ModelItem, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const putModelStart = action(
  'PUT_MODEL_START',
  (param: ModelItem, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
