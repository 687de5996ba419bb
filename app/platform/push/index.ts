import * as messaging from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';

import { inOrder } from './topics';
import type { PushData, PushMessage } from './types';

const { AuthorizationStatus } = messaging;
const service = () => messaging.getMessaging();

export const getPushToken = () => messaging.getToken(service());

export async function askPermission(): Promise<boolean> {
  const status = await messaging.requestPermission(service());
  const granted = status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
  return granted && (await Notifications.requestPermissionsAsync()).granted;
}

export const subscribeTopic = inOrder(topic => messaging.subscribeToTopic(service(), topic));
export const unsubscribeTopic = inOrder(topic => messaging.unsubscribeFromTopic(service(), topic));

let stopListening = () => {};

/**
 * Messages that arrive while the app is open. Those that arrive while it isn't are shown by the phone itself.
 * A later listener takes the place of the earlier one.
 */
export function onPushMessage(listener: (message: PushMessage) => void) {
  stopListening();
  stopListening = messaging.onMessage(service(), listener as (message: object) => void);
}

/** An iPhone asks for messages that arrive while the app is open as well; the listener shows those. */
Notifications.setNotificationHandler({
  handleNotification: async ({ request: { trigger } }) => {
    const isOurs = !(trigger && 'type' in trigger && trigger.type === 'push');
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
});

export async function showNotification({ notification, data }: PushMessage) {
  if (!notification) return;
  const { title = '', body = '' } = notification;
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data, sound: 'default' },
    trigger: null,
  });
}

let stopTaps: (() => void)[] = [];
const answered = new Set<string>();

/** Calls back for every notification the user taps, the one that launched the app included, each once. */
export async function onNotificationTap(listener: (message: PushMessage) => void) {
  const tap = (id: string | undefined, data: object | undefined) => {
    if (!data || (id && answered.has(id))) return;
    if (id) answered.add(id);
    listener({ data: data as PushData });
  };
  // A remote message the phone showed by itself comes from both libraries, under one message id.
  const local = ({ notification: { request, date } }: Notifications.NotificationResponse) => {
    const data = request.content.data as PushData;
    // Reminders of one record share a name, and come at different times.
    const id = data?.['gcm.message_id'] ?? data?.['google.message_id'] ?? `${request.identifier} ${date}`;
    tap(id, data);
  };
  const remote = (message: { messageId?: string; data?: object } | null) =>
    message && tap(message.messageId, message.data);

  stopTaps.forEach(stop => stop());
  const taps = Notifications.addNotificationResponseReceivedListener(local);
  stopTaps = [() => taps.remove(), messaging.onNotificationOpenedApp(service(), remote)];
  const launched = Notifications.getLastNotificationResponse();
  if (launched) local(launched);
  remote(await messaging.getInitialNotification(service()));
}

export const setIconNumber = async (count: number) => void (await Notifications.setBadgeCountAsync(count));
export const clearDelivered = () => Notifications.dismissAllNotificationsAsync();
