/*
 * Creates the action that loads referrals; its watchers come from a dynamic import.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ReferralSagas);

export const getList = action('GT_NS_GET_LIST', (search: string, loadMore: boolean) => ({
  search,
  loadMore,
}));
