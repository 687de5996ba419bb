import { actionsOf } from '@/store/actions';

import { type ContributionQuery, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).NuoiPiSagas);

export const getListNuoiPi = action('GET_LIST_NUOI_PI', (param: ContributionQuery, loadMore: boolean) => ({
  param,
  loadMore,
}));
export const getListChotNuoiPi = action(
  'GET_LIST_CHOT_NUOI_PI',
  (param: { search: string }, loadMore: boolean) => ({ param, loadMore }),
);
