import NetInfo from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// Being connected is all the app asks; looking for the internet besides would only cost battery.
NetInfo.configure({ reachabilityShouldRun: () => false });

export const isConnected = async () => (await NetInfo.fetch()).isConnected !== false;

/** Called on every report that the phone is connected, the first one included. */
export const onOnline = (listener: () => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected) listener();
  });

/** Called when the phone is connected again after it wasn't. */
export function onBackOnline(listener: () => void): () => void {
  let wasOffline = false;
  return NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected && wasOffline) listener();
    wasOffline = !isConnected;
  });
}

/**
 * Headers for a GET request that changes something. Without them Android would repeat it if the response got
 * lost: see `SentOnce.java`.
 */
export const sentOnce: Record<string, string> = Platform.OS === 'android' ? { 'Sent-Once': 'true' } : {};
