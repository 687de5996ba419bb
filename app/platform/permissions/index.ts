import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  getExactAlarmPermissionsAsync,
  getPermissionsAsync,
  requestExactAlarmPermissionsAsync,
} from 'expo-notifications';
import { PermissionsAndroid, Platform, ToastAndroid } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { storageItem } from '@/utils/storageItem';

import { openAppSettings } from '../links';

const ANDROID_13 = 33;

/**
 * Android 13 and later ask before an app may notify. Other phones ask when push messages are set up. Gives whether the
 * user has allowed it just now.
 */
export async function askToNotify(refused: string): Promise<boolean> {
  if (Platform.OS !== 'android' || Number(Platform.Version) < ANDROID_13) return false;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (await PermissionsAndroid.check(permission)) return false;
  if ((await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED) return true;
  setTimeout(() => ToastAndroid.show(refused, ToastAndroid.SHORT), 1000);
  return false;
}

const texts = {
  title: 'CẤP QUYỀN ỨNG DỤNG',
  ios: 'Bạn cần cấp quyền truy cập TẤT CẢ ẢNH, CAMERA, THÔNG BÁO',
  android: 'Bạn cần cấp quyền truy cập BỘ NHỚ , MÁY ẢNH, THÔNG BÁO',
  refused: 'Bạn sẽ không thể chụp ảnh hoặc tải ảnh lên',
  silent: 'Điện thoại đang tắt thông báo của ứng dụng nên sẽ không nhắc bạn',
  alarms: 'Để được nhắc đúng giờ, hãy bật "Chuông báo và lời nhắc" trong phần cài đặt của ứng dụng.',
};

const askedForAlarms = storageItem('asked_for_alarms', false);

/**
 * From Android 14 on a reminder can come an hour late, unless the user has allowed alarms in the phone's settings. Who
 * hasn't is asked once. If notifications are off, no reminder comes at all: the user is told.
 */
export async function askForTimelyReminders() {
  if (!(await getPermissionsAsync()).granted)
    return AppGlobals.showToast({ type: 'info', text1: texts.silent });
  if ((await getExactAlarmPermissionsAsync()).granted || (await askedForAlarms.get())) return;
  await askedForAlarms.set(true);
  if (await dialogs.ask(texts.title, texts.alarms, ['Đồng ý', 'Để sau']))
    await requestExactAlarmPermissionsAsync();
}

/** Camera and photos, for whoever is about to post some. Newer phones let users pick photos without it. */
export async function requestMediaPermissions() {
  const isIOS = Platform.OS === 'ios';
  const photos = [getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync] as const;
  const camera = [getCameraPermissionsAsync, requestCameraPermissionsAsync] as const;
  let refused = false;
  try {
    for (const [look, ask] of isIOS ? [photos, camera] : [camera, photos])
      if (!(await look()).granted && !(await ask()).granted) refused = true;
  } catch {
    return;
  }
  if (!refused) return;
  const text = isIOS ? texts.ios : texts.android;
  if (await dialogs.ask(texts.title, text, ['Đồng ý', 'Để sau'])) openAppSettings();
  else AppGlobals.showToast({ type: 'info', text1: texts.refused });
}
