import { useNavigation } from '@react-navigation/native';

import { type ServerMessage, wordsOf } from '@/components/documents/showServerMessage';
import { AppGlobals } from '@/notices/AppGlobals';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';

/** Shows that rolls are on their document, and calls `spawnUntilSignOut` without waiting for the user. */
export function useAdded(goOn: () => void) {
  const navigation = useNavigation();
  return (reply: ServerMessage) => {
    AppGlobals.showToast({
      type: 'success',
      text1: asText(reply.message),
      text2: wordsOf(reply) || undefined,
    });
    // The user may have left the screen: then the open one is reloaded, as it may show stale data.
    if (navigation.isFocused()) goOn();
    else reloadShown();
  };
}
