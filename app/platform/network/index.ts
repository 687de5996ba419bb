import NetInfo from '@react-native-community/netinfo';

/** Called on every report that the phone is connected, the first one included. */
export const onOnline = (listener: () => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected) listener();
  });
