/*
 * Builds the two actions of a PO transfer: one reads what can be chosen, the other sends the
 * transfer, and each carries its payload with a callback for the answer.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type * as T from './types';

/**
 * Imported inside the function because the sagas import this module themselves; a static import
 * would make a cycle.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).ConvertProductSagas);

export const getDataCreateConvertProduct = action(
  'GET_DATA_CREATE_CONVERT_PRODUCT',
  (param: T.ConvertFilter, onSuccess: (data: T.ConvertData) => void) => ({ param, onSuccess }),
);

export const putDataCreateConvertProduct = action(
  'PUT_DATA_CREATE_CONVERT_PRODUCT',
  (param: T.POTransferRequest, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
