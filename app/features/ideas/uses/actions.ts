import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { Confirmation } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UseSagas);

export const onConfirmSubscription = action('IDEAS_SUBSCRIPTION_CONFIRM', (data: Confirmation) => ({ data }));
