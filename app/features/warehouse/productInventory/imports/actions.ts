/*
 * Declares the actions that read an import and save its changes. A save carries the known earlier
 * versions beside the update, and a callback that receives the reply.
 */
import type { Answer } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ListProductSagas);

export const getMaHangDetail = action('GET_MA_HANG_DETAIL_START', (query: T.NhapKhoId) => ({ query }));

export const putMaHangDetail = action(
  'PUT_MA_HANG_DETAIL_START',
  (known: readonly T.ImportUpdate[], update: T.ImportUpdate, onSuccess: (reply: Answer) => void) => ({
    known,
    update,
    onSuccess,
  }),
);
