import { useNavigation } from '@react-navigation/native';

import { leaveFreely } from '../unsaved/leaving';

/** Goes back once the screen has done its work, unless the user has gone somewhere else meanwhile. Nothing is asked. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) leaveFreely(navigation.goBack);
  };
}
