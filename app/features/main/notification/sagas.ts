import { AppState } from 'react-native';

import * as push from '@/platform/push';
import { call, put, select } from '@/store/effects';
import { mergePage } from '@/store/fetchPage';
import { requestKeyOf } from '@/store/pagedList';
import { latest, type WatcherList } from '@/store/watchers';
import { quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as requests from './requests';
import { openMissed, routeNotificationTap } from './routing';
import { NotificationSlice } from './slice';
import { personalTopicsOf, topicsOf } from './topics';
import type * as T from './types';

const idOf = (item: T.NotificationItem) => item.notification_id;
const held = (state: App.State) => state.NotificationReducer;

type Test = (item: T.NotificationItem) => boolean;

/** Notifications marked as read since the last page was requested: the response may still list them as unread. */
let readMeanwhile: Test[] = [];

function* markRead(isMeant: Test, badge: number) {
  readMeanwhile.push(isMeant);
  const notifications = (yield* select(held)).notifications.map(item =>
    isMeant(item) && !item.daDoc ? { ...item, daDoc: true } : item,
  );
  yield* put(actions.updateNotificationState({ notifications }));
  yield* put(actions.updateBadgeNumber(badge));
}

const returnToApp = () =>
  new Promise<void>(resolve => {
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });

export const NotificationSagas: WatcherList = [
  latest(
    actions.registerID,
    quietWorker(function* () {
      yield* call(openMissed);
      // The user can also allow notifications later, in the phone's settings.
      while (!(yield* call(push.requestPushPermission))) yield* call(returnToApp);
      yield* call(push.onNotificationTap, routeNotificationTap);
      // Before subscribing, which waits or fails without network: topics subscribed earlier still deliver
      // messages.
      push.onPushMessage(push.showNotification);
      const user = yield* select(state => state.AuthReducer.user);
      yield* call(() => Promise.all(topicsOf(user).map(push.subscribeTopic)));
    }),
  ),
  latest(
    actions.deRegisterID,
    quietWorker(function* () {
      const user = yield* select(state => state.AuthReducer.user);
      // Before unsubscribing, which waits for the network: by then the next user may have messages here.
      yield* call(push.clearDelivered);
      // All at once: the app may be closed before there is a network.
      yield* call(() => Promise.all(personalTopicsOf(user).map(push.unsubscribeTopic)));
    }),
  ),
  latest(
    actions.updateBadgeNumber,
    quietWorker(function* ({ badge }) {
      if (badge != null) yield* call(push.setIconNumber, badge);
    }),
  ),
  latest(
    actions.getListNotifications,
    sliceWorker(NotificationSlice, function* ({ loadMore }) {
      const asked = loadMore ? (yield* select(held)).page + 1 : 1;
      readMeanwhile = [];
      const { data } = yield* call(requests.getPage, asked);
      const { page, next, pageSize, notifications } = yield* select(held);
      const rows = data.results.map(item =>
        readMeanwhile.some(isMeant => isMeant(item)) ? { ...item, daDoc: true } : item,
      );
      const former = { page, next, pageSize, results: notifications };
      const list = yield* mergePage(former, rows, loadMore, idOf);
      yield* put(
        actions.updateNotificationState({
          page: list.page,
          next: list.next,
          pageSize: list.pageSize,
          notifications: list.results,
          requestKey: requestKeyOf(actions.getListNotifications()),
        }),
      );
      if (!readMeanwhile.length) yield* put(actions.updateBadgeNumber(data.badgeNumber));
    }),
  ),
  // One worker per notification: if two are opened in quick succession, both are marked as read.
  latest(
    actions.setReadOneNotification,
    quietWorker(function* ({ notificationId }) {
      const { data } = yield* call(requests.readOne, notificationId);
      yield* markRead(item => idOf(item) === notificationId, data.badgeNumber);
    }),
    ({ notificationId }) => notificationId,
  ),
  latest(
    actions.setReadAllNotifications,
    quietWorker(function* () {
      yield* call(requests.readAll);
      yield* markRead(() => true, 0);
    }),
  ),
];
