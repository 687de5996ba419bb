import { actionsOf } from '@/store/actions';

import { pageOf } from '../readPage';
import { PREFIX } from '../types';
import type { Confirmation } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).UseSagas);

export const getListIdeasSubscription = action('IDEAS_SUBSCRIPTION_GET_LIST', pageOf<{ type: string }>);
export const onConfirmSubscription = action('IDEAS_SUBSCRIPTION_CONFIRM', (data: Confirmation) => ({ data }));
