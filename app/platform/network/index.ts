import NetInfo from '@react-native-community/netinfo';

// Being connected is all the app asks; looking for the internet besides would only cost battery.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Called on every report that the phone is connected, the first one included. */
export const onOnline = (listener: () => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected) listener();
  });
