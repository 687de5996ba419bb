import { useNavigation } from '@react-navigation/native';

/** Goes back once the screen has done its work, unless the user has gone somewhere else meanwhile. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
