import Toast from 'react-native-toast-message';

import type { Reply } from '@/components/documents/replyNotice';
import { asText } from '@/utils/common';

/** Rolls are on their document; work goes on without a press. */
export const tellAdded = ({ code, message }: Reply) =>
  Toast.show({ type: 'success', text1: asText(message), text2: asText(code) });
