import { Linking } from 'react-native';

import { AppGlobals } from '@/notices/AppGlobals';

async function open(address: string) {
  // Without its scheme a browser would open the app itself once more.
  if (!/^[a-z][a-z\d+.-]*:/i.test(address)) throw new Error('No address');
  await Linking.openURL(address);
}

/** Hands an address to the phone, and says so where nothing can open it. */
export const openLink = (address: string) =>
  void open(address).catch(() =>
    AppGlobals.showToast({ type: 'error', text1: `Không mở được liên kết ${address}`.trim() }),
  );

/** The phone's page of settings for this app. A browser has none. */
export const openAppSettings = () => void Linking.openSettings?.();
