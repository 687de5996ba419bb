import * as Notifications from 'expo-notifications';

import { notificationChannel } from '../push/channel';
import type { Reminder } from './types';

/** Has the phone notify the user at a later time, whether the app is open then or not. */
export async function remind({ key, title, body, at, about }: Reminder) {
  await Notifications.cancelScheduledNotificationAsync(key);
  const channelId = await notificationChannel();
  await Notifications.scheduleNotificationAsync({
    identifier: key,
    content: { title, body, sound: 'default', data: { data: JSON.stringify(about) } },
    trigger:
      at > Date.now()
        ? { type: Notifications.SchedulableTriggerInputTypes.DATE, date: at, channelId }
        : { channelId },
  });
}

/** Cancels a reminder that is no longer needed. */
export const dropReminder = (key: string) => Notifications.cancelScheduledNotificationAsync(key);
