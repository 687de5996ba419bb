import { installedBundle } from '@/platform/bundle';
import { device } from '@/platform/device';
import { getPushToken } from '@/platform/push';
import { withTimeout } from '@/services/timeouts';

import type { DeviceFacts } from './types';

/**
 * Timeout for the push token, in ms: without access to Google, an Android phone would delay the sign-in for
 * long.
 */
const LONGEST = 3000;

/** What the back end is told of the phone at each sign-in. */
export async function deviceFacts(): Promise<DeviceFacts> {
  const facts: DeviceFacts = {
    serialNumber: await device.getUniqueId(),
    platform: device.platform,
    deviceName: await device.getName(),
    osVersion: '',
    appVersion: device.appVersion,
    firebaseToken: '',
    buildNumber: device.buildNumber,
    codePushNumber: 0,
  };
  try {
    facts.firebaseToken = await withTimeout(getPushToken(), LONGEST);
    facts.osVersion = `${device.systemName} ${device.systemVersion}`;
    const label = await installedBundle();
    if (label) {
      facts.appVersion += `(${label})`;
      facts.codePushNumber = Number(label.replace('v', ''));
    }
  } catch {
    // Without a push token the other fields stay empty on purpose: the back end recognizes such phones by them.
  }
  return facts;
}
