/*
 * Defines what can be dispatched for hand-overs: reading the list by page, reading what a new one
 * can hold, creating one and changing one. The list action carries no callback, since its result
 * goes to the slice; the other three take `onSuccess` for their answer.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { DeliverAndReceiveSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DeliverAndReceiveSagas);

/**
 * The slice's own action under another name, which the list saga uses to store its result.
 */
export const { deliverAndReceiveReceivedDataSuccess: deliverAndReceiveGetDataSuccess } =
  DeliverAndReceiveSlice.actions;

export const getListDeliverAndReciveProduct = action(
  'GET_LIST_DELIVER_AND_RECEIVE_PRODUCT',
  (param: T.DeliverFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getDataCreateDeliverAndReceive = action(
  'GET_DATA_CREATE_DELIVER_AND_RECEIVE',
  (param: T.CreateDeliverFilter, onSuccess: (data: T.CreateDeliverData) => void) => ({ param, onSuccess }),
);

export const postDataCreateDeliverAndReceive = action(
  'POST_DATA_CREATE_DELIVER_AND_RECEIVE',
  (param: T.DeliverRequest, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);

export const putDataDeliverAndReceive = action(
  'PUT_DATA_DELIVER_AND_RECEIVE',
  (param: T.GiaoNhanUpdate, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
