import { useNavigation } from '@react-navigation/native';

import { type Answer, wordsOf } from '@/components/documents/replyNotice';
import { AppGlobals } from '@/notices/AppGlobals';
import { reloadShown } from '@/store/shown';
import { asText } from '@/utils/common';

/** Tells that rolls are on their document, and goes on without a press. */
export function useAdded(goOn: () => void) {
  const navigation = useNavigation();
  return (reply: Answer) => {
    AppGlobals.showToast({
      type: 'success',
      text1: asText(reply.message),
      text2: wordsOf(reply) || undefined,
    });
    // Who didn't wait may be looking at the document as it was before, or at another one.
    if (navigation.isFocused()) goOn();
    else reloadShown();
  };
}
