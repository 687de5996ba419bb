import { useNavigation } from '@react-navigation/native';

import { type Answer, wordsOf } from '@/components/documents/replyNotice';
import { AppGlobals } from '@/notices/AppGlobals';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';

/** Shows that rolls are on their document, and calls `goOn` without waiting for the user. */
export function useAdded(goOn: () => void) {
  const navigation = useNavigation();
  return (reply: Answer) => {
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
