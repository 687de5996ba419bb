import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { LayoutMacRecord } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LayoutMacSagas);

/** Saves the photos of a session; calls `onSuccess` for each one as soon as it is saved. */
export const onSaveImageLayoutMac = action(
  'LAYOUT_MAC_SAVE',
  (data: LayoutMacRecord[], onSuccess: (stored: LayoutMacRecord) => void) => ({ data, onSuccess }),
);
