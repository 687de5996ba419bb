import { actionsOf } from '@/store/actions';

import type { CodeReply } from '../lookUp';
import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SearchInfomationSagas);

export const searchInfomationWithQRCode = action(
  'SEARCH_INFOMATION_WITH_QRCODE',
  (param: { qr_Code: string }, onSuccess: (reply: CodeReply) => void) => ({ param, onSuccess }),
);
