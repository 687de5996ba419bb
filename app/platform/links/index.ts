import { Linking } from 'react-native';

/** Hands an address to the phone. One that nothing can open is ignored. */
export const openLink = (address: string) => void Linking.openURL(address).catch(() => {});

/** The phone's page of settings for this app. A browser has none. */
export const openAppSettings = () => void Linking.openSettings?.();
