import { Linking } from 'react-native';

/** Hands an address to the phone. One that nothing can open is ignored. */
export const openLink = (address: string) => void Linking.openURL(address).catch(() => {});
