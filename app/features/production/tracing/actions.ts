import { actionsOf } from '@/store/actions';

import type { SHULabel } from './types';

const action = actionsOf('tracing/', async () => (await import('./sagas')).TracingSagas);

export const getSHUQRCodeDetail = action(
  'SHU_QRCODE_GET_DETAIL',
  (qrcode: string, onSuccess: (label: SHULabel) => void) => ({ qrcode, onSuccess }),
);
