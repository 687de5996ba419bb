import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceInfo } from './types';

export const device: DeviceInfo = {
  platform: Platform.OS as 'android' | 'ios',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Number(Application.nativeBuildVersion),
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  getName: async () => Device.deviceName ?? Device.modelName ?? '',
  getUniqueId: async () =>
    Platform.OS === 'ios' ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId(),
};
