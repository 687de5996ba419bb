import * as library from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform, TurboModuleRegistry } from 'react-native';

import { storageItem } from '@/utils/storageItem';

import { notificationChannel } from './channel';
import type { PushData, PushMessage } from './types';

type Service = ReturnType<typeof library.getMessaging>;

/**
 * An app built without Firebase's files has no push service, and would end at the first touch of the library: there nothing
 * is done, and the phone's own notifications stay.
 */
function withService<R>(make: (messaging: typeof library, service: Service) => R): R | undefined {
  if (TurboModuleRegistry.get('NativeRNFBTurboApp')) return make(library, library.getMessaging());
}

/** After how many milliseconds an iPhone is asked again whether Apple has registered it. */
const PAUSE = 500;

async function untilRegistered(messaging: typeof library, service: Service) {
  // Until then it may refuse to answer.
  while (!(await messaging.getAPNSToken(service).catch(() => null)))
    await new Promise(resolve => setTimeout(resolve, PAUSE));
}

let registration: Promise<void> | undefined;

/**
 * Apple registers an iPhone anew at each start, which takes a moment and a network. Until then it has no token, and forgets
 * the topics it is told.
 */
const onceRegistered = <R>(make: (messaging: typeof library, service: Service) => Promise<R>) =>
  withService(async (messaging, service) => {
    if (Platform.OS === 'ios') await (registration ??= untilRegistered(messaging, service));
    return make(messaging, service);
  });

/** May never resolve: an iPhone waits for a network. */
export async function getPushToken(): Promise<string> {
  const token = await onceRegistered((messaging, service) => messaging.getToken(service));
  if (!token) throw new Error('This phone gets no push messages');
  return token;
}

export async function requestPushPermission(): Promise<boolean> {
  // On Android the home page asks for it, once the user has seen what the app is.
  if (Platform.OS === 'android') return (await Notifications.getPermissionsAsync()).granted;
  const isRefused = await withService(async ({ AuthorizationStatus, requestPermission }, service) => {
    const status = await requestPermission(service);
    return status !== AuthorizationStatus.AUTHORIZED && status !== AuthorizationStatus.PROVISIONAL;
  });
  return !isRefused && (await Notifications.requestPermissionsAsync()).granted;
}

/**
 * The push service keeps these requests until there is a network, even if the app closes, and carries them out
 * in order.
 */
export const subscribeTopic = async (topic: string) =>
  onceRegistered((messaging, service) => messaging.subscribeToTopic(service, topic));
export const unsubscribeTopic = async (topic: string) =>
  onceRegistered((messaging, service) => messaging.unsubscribeFromTopic(service, topic));

let stopListening: (() => void) | undefined;

/**
 * Messages that arrive while the app is open. Those that arrive while it isn't are shown by the phone itself.
 * A later listener takes the place of the earlier one.
 */
export function onPushMessage(listener: (message: PushMessage) => void) {
  // The phone needs the channel for messages that it shows itself.
  notificationChannel().catch(() => {});
  stopListening?.();
  stopListening = withService((messaging, service) =>
    messaging.onMessage(service, listener as (message: object) => void),
  );
}

const isPush = ({ request: { trigger } }: Notifications.Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/** An iPhone also asks about push messages that arrive while the app is open. These are left to the listener. */
Notifications.setNotificationHandler({
  handleNotification: async notification => {
    const isOurs = !isPush(notification);
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
  handleError: (id, failure) => {
    // The app was too busy to answer: the iPhone has shown the message itself, and the listener shows it again.
    if ('info' in failure && isPush(failure.info.notification))
      void Notifications.dismissNotificationAsync(id);
  },
});

export async function showNotification({ notification, data }: PushMessage) {
  if (!notification) return;
  const { title = '', body = '' } = notification;
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data, sound: 'default' },
    trigger: { channelId: await notificationChannel() },
  });
}

let stopTaps: (() => void)[] = [];

/**
 * Ids of notifications whose tap was handled. After Android has closed the app, it can start it with an old
 * message again.
 */
const kept = storageItem<string[]>('answered_messages', []);
const MOST = 50;
let answered: string[] = [];

/** Calls back for every notification the user taps, the one that launched the app included, each once. */
export async function onNotificationTap(listener: (message: PushMessage) => void) {
  if (!answered.length) answered = await kept.get();
  const tap = (id: string | undefined, data: object | undefined) => {
    if (!data) return;
    const isNew = !id || !answered.includes(id);
    if (id) {
      answered = [...answered.filter(other => other !== id), id].slice(-MOST);
      kept.set(answered).catch(() => {});
    }
    if (isNew) listener({ data: data as PushData });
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
  stopTaps = [() => taps.remove()];
  const launched = Notifications.getLastNotificationResponse();
  if (launched) local(launched);
  await withService(async (messaging, service) => {
    stopTaps.push(messaging.onNotificationOpenedApp(service, remote));
    remote(await messaging.getInitialNotification(service));
  });
}

/** Android counts the notifications itself: a number set there would only go with all of them, also those not seen yet. */
export async function setIconNumber(count: number) {
  if (Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count);
}
export const clearDelivered = () => Notifications.dismissAllNotificationsAsync();
