import * as Application from 'expo-application';
import * as Device from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

const ID = 'device';
const kept = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * An iPhone returns another id after the app was reinstalled, and the back end wouldn't recognize the phone. So
 * the first id is kept in the keychain, which survives that; signing out doesn't delete it.
 */
async function firstId(): Promise<string> {
  const told = async () => (await Application.getIosIdForVendorAsync()) ?? '';
  try {
    const known = await SecureStore.getItemAsync(ID);
    if (known) return known;
    const id = await told();
    if (id) await SecureStore.setItemAsync(ID, id, kept);
    return id;
  } catch {
    return told();
  }
}

export const device: DeviceInfo = {
  platform: Platform.OS as 'android' | 'ios',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Number(Application.nativeBuildVersion),
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  getName: async () => Device.deviceName ?? Device.modelName ?? '',
  getUniqueId: async () => (Platform.OS === 'ios' ? firstId() : Application.getAndroidId()),
};
