import { installedBundle } from '@/platform/bundle';
import { device } from '@/platform/device';
import { getPushToken } from '@/platform/push';
import { withTimeout } from '@/services/timeouts';

import type { DeviceFacts } from './types';

/** Where Google can't be reached, an Android phone tries for long; nobody should wait for that to sign in. */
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
    // The back end tells phones without a push token by the facts that are missing then.
  }
  return facts;
}
