import { useNavigation } from '@react-navigation/native';

import { leaveFreely } from '../unsaved/confirmDiscard';

/**
 * Returns a function that goes back after a successful save, without asking about unsaved input. It does
 * nothing if the user has gone to another screen meanwhile.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) leaveFreely(navigation.goBack);
  };
}
