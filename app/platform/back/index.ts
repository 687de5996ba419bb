import { BackHandler } from 'react-native';

/** The phone's back key. The newest handler gets it and keeps it from the others; gives the way to remove it. */
export function onBackPress(handler: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}
