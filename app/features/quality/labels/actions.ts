import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { LayoutMacRecord } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LayoutMacSagas);

/** Stores photos of a session; `onSuccess` hears of each as soon as it is stored. */
export const onSaveImageLayoutMac = action(
  'LAYOUT_MAC_SAVE',
  (data: LayoutMacRecord[], onSuccess: (stored: LayoutMacRecord) => void) => ({ data, onSuccess }),
);
