import { useNavigation } from '@react-navigation/native';

/** Goes back; missing where no way leads back, as on the tabs of the main screen. */
export function useWayBack(): (() => void) | undefined {
  const navigation = useNavigation();
  return navigation.canGoBack() ? navigation.goBack : undefined;
}
