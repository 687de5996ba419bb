import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules, Platform } from 'react-native';

import { deviceFacts } from '@/features/account/auth/deviceFacts';
import { loadCredentials, saveCredentials } from '@/features/account/auth/persistence';
import { getPushToken, setIconNumber, subscribeTopic } from '@/platform/push';

/** What the phone's system does by itself: it keeps, ends and starts anew what no app has asked for. */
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
  registered: Promise.resolve<string | null>('registered'),
  token: new Promise<string>(() => {}),
};
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  addNotificationResponseReceivedListener: () => ({ remove: () => {} }),
  getLastNotificationResponse: () => {
    const data = { 'google.message_id': mockPhone.launchedBy };
    return { notification: { date: 0, request: { identifier: '', content: { data } } } };
  },
  setBadgeCountAsync: async (count: number) => void mockPhone.iconNumbers.push(count),
}));

const messaging = jest.requireMock('@react-native-firebase/messaging');
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ++mockPhone.calls,
  getAPNSToken: () => mockPhone.registered,
  getToken: async () => {
    const isApple = jest.requireActual('react-native').Platform.OS === 'ios';
    if (isApple && !(await mockPhone.registered)) throw new Error('No APNS token specified');
    return mockPhone.token;
  },
  onNotificationOpenedApp: () => () => {},
  getInitialNotification: async () => null,
}));

test('the message that has launched the app leads to its record once, also where the system starts the app anew', async () => {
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

test('an icon gets no number that stays once all is read, or takes the notifications with it', async () => {
  await setIconNumber(3);
  await setIconNumber(0);
  expect(mockPhone.iconNumbers).toEqual(Platform.OS === 'ios' ? [3, 0] : []);
});

test('a password that outlived the app is nobody’s, one of an app that was updated stays', async () => {
  const kept = { username: 'QEL000102', password: 'demo123' };
  await AsyncStorage.setItem('functions_order', '[]');
  await saveCredentials(kept);
  expect(await loadCredentials()).toEqual(kept);

  await AsyncStorage.clear();
  mockSecrets.set('authState_token', '"former"');
  expect(await loadCredentials()).toBeUndefined();
  expect(mockSecrets.size).toBe(0);
});

test('nobody waits for a push service that can’t be reached', async () => {
  const began = Date.now();
  expect(await deviceFacts()).toMatchObject({ serialNumber: 'this phone', firebaseToken: '', osVersion: '' });
  expect(Date.now() - began).toBeLessThan(8000);
});

test('an iPhone that Apple has yet to register after the start tells its push token all the same', async () => {
  mockPhone.registered = Promise.resolve(null);
  mockPhone.token = Promise.resolve('token');
  setTimeout(() => (mockPhone.registered = Promise.resolve('registered')), 300);
  expect(await deviceFacts()).toMatchObject({ firebaseToken: 'token' });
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
