import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { Platform } from 'react-native';

import settings from '../../../firebase.json';

const CHANNEL = settings['react-native'].messaging_android_notification_channel_id;

/** Creates the channel that all notifications belong to: Android shows banners only for one of high importance. */
export async function notificationChannel(): Promise<string> {
  if (Platform.OS === 'android')
    await setNotificationChannelAsync(CHANNEL, { name: 'Thông báo', importance: AndroidImportance.HIGH });
  return CHANNEL;
}
