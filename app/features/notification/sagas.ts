/*
 * Connects the signed-in user to push messages and keeps the number on the app icon. Registering
 * and deregistering both work out their topics from the user in the store at that moment, so
 * deregistering has to run while that user is still there.
 */
import * as push from '@/platform/push';
import { call, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { quietWorker } from '@/store/workers';

import { personalTopicsOf, topicsOf } from './topics';
import * as T from './types';

const registerID = quietWorker(function* () {
  // Without permission nothing is subscribed and no message handler is set.
  if (!(yield* call(push.askPermission))) return;
  const user = yield* select(state => state.AuthReducer.user);
  for (const topic of topicsOf(user)) yield* call(push.subscribeTopic, topic);
  push.onPushMessage(push.showNotification);
});

const deRegisterID = quietWorker(function* () {
  const user = yield* select(state => state.AuthReducer.user);
  // All at once: the next user's subscriptions queue up behind them.
  yield* call(() => Promise.all(personalTopicsOf(user).map(push.unsubscribeTopic)));
  yield* call(push.clearDelivered);
});

const updateAppBadge = quietWorker<{ badge?: number | null }>(function* ({ badge }) {
  // 0 passes this check and reaches the icon; null and undefined leave the icon as it is.
  if (badge != null) yield* call(push.setIconNumber, badge);
});

export const NotificationSagas: WatcherList = [
  latest(T.NOTIFICATION_REGISTER_ID, registerID),
  latest(T.NOTIFICATION_DEREGISTER_ID, deRegisterID),
  latest(T.NOTIFICATION_UPDATE_BADGE, updateAppBadge),
];
