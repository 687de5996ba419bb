import { PermissionsAndroid, Platform, ToastAndroid } from 'react-native';

const ANDROID_13 = 33;

/** Android 13 and later ask before an app may notify. Other phones ask when push messages are set up. */
export async function askToNotify(refused: string) {
  if (Platform.OS !== 'android' || Number(Platform.Version) < ANDROID_13) return;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (await PermissionsAndroid.check(permission)) return;
  if ((await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED) return;
  setTimeout(() => ToastAndroid.show(refused, ToastAndroid.SHORT), 1000);
}
