import { useNavigation } from '@react-navigation/native';

import { leaveFreely } from '../unsaved/confirmDiscard';

/** Goes back once the screen has done its work, unless the user has gone somewhere else meanwhile. Nothing is asked. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) leaveFreely(navigation.goBack);
  };
}
