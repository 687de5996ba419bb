import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

import { leaveFreely } from '../unsaved/confirmDiscard';
import { holdsUnsaved } from '../unsaved/UnsavedGuard';

/**
 * Returns a function that closes the screen after a successful save, without asking about unsaved input. If the
 * user has opened another screen on top meanwhile, closes the one below it: back on a filled-in form, they would
 * save it again.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (navigation.isFocused()) {
      if (navigation.canGoBack()) leaveFreely(navigation.goBack);
      return;
    }
    const { type, key: target, routes } = navigation.getState()!;
    const isBelow = type === 'stack' && routes.some(route => route.key === key);
    // With a target, the screen itself is removed instead of the one on top.
    if (isBelow && !holdsUnsaved({ key }))
      leaveFreely(() => navigation.dispatch({ ...StackActions.pop(), target }));
  };
}
