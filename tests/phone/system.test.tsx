import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules, Platform } from 'react-native';

import { deviceFacts } from '@/features/account/auth/deviceFacts';
import { clearPhone, loadCredentials, saveCredentials } from '@/features/account/auth/persistence';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { device } from '@/platform/device';
import { askForTimelyReminders } from '@/platform/permissions';
import {
  getPushToken,
  requestPushPermission,
  setIconNumber,
  showNotification,
  subscribeTopic,
} from '@/platform/push';
import { remind } from '@/platform/reminders';

/** The mocks below simulate what the phone's system does on its own, such as keeping data or restarting the app. */
const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockSecrets.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockSecrets.set(name, value),
  deleteItemAsync: async (name: string) => void mockSecrets.delete(name),
}));

const mockPhone = {
  launchedBy: '',
  iconNumbers: [] as number[],
  calls: 0,
  vendorId: 'this phone',
  isRegistered: false,
  token: Promise.resolve('token'),
  topics: [] as string[],
  dismissed: [] as string[],
  alarms: { granted: false },
  notices: { granted: false },
  questions: 0,
  channels: new Map<string, number>(),
  shownIn: [] as (number | undefined)[],
};
const HIGH = 6;
jest.mock('expo-application', () => ({
  getAndroidId: () => 'this phone',
  getIosIdForVendorAsync: async () => mockPhone.vendorId,
}));
jest.mock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  SchedulableTriggerInputTypes: { DATE: 'date' },
  setNotificationHandler: jest.fn(),
  getPermissionsAsync: async () => mockPhone.notices,
  requestPermissionsAsync: async () => ({ granted: ++mockPhone.questions > 0 }),
  setNotificationChannelAsync: async (id: string, { importance }: { importance: number }) =>
    void mockPhone.channels.set(id, importance),
  cancelScheduledNotificationAsync: async () => {},
  scheduleNotificationAsync: async ({ trigger }: { trigger: { channelId: string } }) =>
    void mockPhone.shownIn.push(mockPhone.channels.get(trigger.channelId)),
  dismissNotificationAsync: async (id: string) => void mockPhone.dismissed.push(id),
  getExactAlarmPermissionsAsync: async () => mockPhone.alarms,
  requestExactAlarmPermissionsAsync: async () => void (mockPhone.alarms = { granted: true }),
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  getLastNotificationResponse: () => {
    const data = { 'google.message_id': mockPhone.launchedBy };
    return { notification: { date: 0, request: { identifier: '', content: { data } } } };
  },
  setBadgeCountAsync: async (count: number) => void mockPhone.iconNumbers.push(count),
}));

const { setNotificationHandler } = jest.requireMock('expo-notifications');

/** Firebase rejects every call until the iPhone is registered with Apple's push service. */
const mockRegistered = <R,>(answer: R) => {
  const isApple = jest.requireActual('react-native').Platform.OS === 'ios';
  if (isApple && !mockPhone.isRegistered) throw new Error('No APNS token specified');
  return answer;
};
const messaging = jest.requireMock('@react-native-firebase/messaging');
jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { AUTHORIZED: 1 },
  requestPermission: async () => 1,
  getMessaging: () => ++mockPhone.calls,
  getAPNSToken: async () => mockRegistered('registered'),
  getToken: async () => mockRegistered(mockPhone.token),
  subscribeToTopic: async (_: object, topic: string) => void mockPhone.topics.push(mockRegistered(topic)),
  onNotificationOpenedApp: () => () => {},
  getInitialNotification: async () => null,
}));

test('opens the message that launched the app once, even if the system restarts the app', async () => {
  const storage = jest.requireMock('@react-native-async-storage/async-storage');
  const opened: string[] = [];
  for (const message of ['first', 'first', 'second', 'first']) {
    mockPhone.launchedBy = message;
    jest.resetModules();
    jest.doMock('@react-native-async-storage/async-storage', () => storage);
    jest.doMock('@react-native-firebase/messaging', () => messaging);
    const { onNotificationTap } = require('@/platform/push');
    await onNotificationTap(() => opened.push(message));
  }
  expect(opened).toEqual(['first', 'second']);
});

test('puts a number on the icon only on iPhones, as removing it on Android would remove the notifications', async () => {
  await setIconNumber(3);
  await setIconNumber(0);
  expect(mockPhone.iconNumbers).toEqual(Platform.OS === 'ios' ? [3, 0] : []);
});

test('Android leaves the question for notifications to the home page, and shows each with a banner', async () => {
  const isAndroid = Platform.OS === 'android';
  expect(await requestPushPermission()).toBe(!isAndroid);
  expect(mockPhone.questions).toBe(isAndroid ? 0 : 1);

  await showNotification({ notification: { title: 'Phê duyệt' } });
  const reminder = { key: 'a', title: 'Họp', body: '', about: { type: '' } };
  await remind({ ...reminder, at: Date.now() + 60_000 });
  await remind({ ...reminder, at: 0 });
  const importance = isAndroid ? HIGH : undefined;
  expect(mockPhone.shownIn).toEqual([importance, importance, importance]);
});

test('deletes a password left by a deleted app, but keeps it when the app is updated', async () => {
  const kept = { username: 'QEL000102', password: 'demo123' };
  await AsyncStorage.setItem('functions_order', '[]');
  await saveCredentials(kept);
  expect(await loadCredentials()).toEqual(kept);

  await AsyncStorage.clear();
  mockSecrets.set('authState_token', '"former"');
  expect(await loadCredentials()).toBeUndefined();
  expect(mockSecrets.size).toBe(0);
});

test('an iPhone stays the one that the back end knows when its app is deleted and installed again', async () => {
  await device.getUniqueId();
  await clearPhone();
  mockPhone.vendorId = 'another phone';
  await loadCredentials();
  expect(await device.getUniqueId()).toBe('this phone');
});

test('waits until Apple has registered an iPhone before reading its token and subscribing to topics', async () => {
  const subscribed = subscribeTopic('all');
  setTimeout(() => (mockPhone.isRegistered = true), 300);
  expect(await deviceFacts()).toMatchObject({ firebaseToken: 'token' });
  await subscribed;
  expect(mockPhone.topics).toEqual(['all']);
});

test('goes on without a token if the push service can’t be reached', async () => {
  mockPhone.token = new Promise(() => {});
  const began = Date.now();
  expect(await deviceFacts()).toMatchObject({ serialNumber: 'this phone', firebaseToken: '', osVersion: '' });
  expect(Date.now() - began).toBeLessThan(8000);
});

test('removes the duplicate of a message that an iPhone has shown itself because the app was busy', () => {
  const late = (type: string) =>
    Object.assign(new Error(), { info: { notification: { request: { trigger: { type } } } } });
  const [[{ handleError }]] = setNotificationHandler.mock.calls;
  handleError('message', late('push'));
  handleError('reminder', late('date'));
  expect(mockPhone.dismissed).toEqual(['message']);
});

test('asks once for exact reminders, and tells the user if notifications are off', async () => {
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  const tell = jest.spyOn(AppGlobals, 'showToast').mockReturnValue(undefined);
  await askForTimelyReminders();
  expect([tell.mock.calls.length, ask.mock.calls.length]).toEqual([1, 0]);
  mockPhone.notices = { granted: true };
  await askForTimelyReminders();
  await askForTimelyReminders();
  expect(ask).toHaveBeenCalledTimes(1);
  await AsyncStorage.clear();
  ask.mockResolvedValue(true);
  await askForTimelyReminders();
  expect(mockPhone.alarms.granted).toBe(true);
  await AsyncStorage.clear();
  await askForTimelyReminders();
  expect(ask).toHaveBeenCalledTimes(2);
});

test('an app built without a push service never touches its library', async () => {
  const { NativeRNFBTurboApp } = NativeModules;
  delete NativeModules.NativeRNFBTurboApp;
  const calls = mockPhone.calls;
  await expect(getPushToken()).rejects.toThrow();
  await subscribeTopic('all');
  expect(mockPhone.calls).toBe(calls);
  NativeModules.NativeRNFBTurboApp = NativeRNFBTurboApp;
  await subscribeTopic('all').catch(() => {});
  expect(mockPhone.calls).toBe(calls + 1);
});
