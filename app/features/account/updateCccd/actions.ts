import { actionsOf } from '@/store/actions';

import { type CardPhoto, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UpdateCCCDSagas);

/** Compares a photo of a card with what was scanned; the reply says why it is refused, if it is. */
export const onCheckImageCCCD = action(
  'UPDATE_CCCD_CHECK_CCCD',
  (data: CardPhoto, onSuccess?: (refusal: string | undefined) => void) => ({ data, onSuccess }),
);
