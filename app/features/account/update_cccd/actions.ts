/*
 * Defines the actions that start this feature's sagas. Each carries its data together with the
 * callbacks through which a component hears the outcome.
 */
import { actionsOf } from '@/store/actions';

import {
  type CardPhoto,
  type CccdCheckReply,
  type CccdCheckRequest,
  type CccdDetail,
  type CccdHistoryEntry,
  type CccdUpdate,
  type PastUpdate,
  PREFIX,
} from './types';

/**
 * The sagas import this module, so loading them dynamically avoids a circular import at start-up.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).UpdateCCCDSagas);

type Answer<R> = (reply: R) => void;

/**
 * Naming the types, as in `asked<CardPhoto, string | undefined>`, fixes data and reply for one
 * action without calling the function.
 */
const asked = <D, R>(data: D, onSuccess?: Answer<R>, onFinishLoading?: () => void) => ({
  data,
  onSuccess,
  onFinishLoading,
});

export const onCheckQr = action('UPDATE_CCCD_CHECK_QR', asked<CccdCheckRequest, CccdCheckReply>);
/** Compares a photo of a card with what was scanned; the reply says why it is refused, if it is. */
export const onCheckImageCCCD = action('UPDATE_CCCD_CHECK_CCCD', asked<CardPhoto, string | undefined>);
export const updateCCCD = action('UPDATE_CCCD_UPDATE', (data: CccdUpdate, onSuccess?: () => void) => ({
  data,
  onSuccess,
}));
/**
 * Without arguments this asks for the first page; `loadMore` asks for the one after those held.
 */
export const getHistory = action(
  'UPDATE_CCCD_HISTORY',
  (
    loadMore: boolean = false,
    data?: object,
    onSuccess?: Answer<readonly CccdHistoryEntry[]>,
    onDone?: () => void,
  ) => ({ loadMore, data, onSuccess, onDone }),
);
export const onGetHistoryDetail = action('UPDATE_CCCD_HISTORY_DETAIL', asked<PastUpdate, CccdDetail>);
