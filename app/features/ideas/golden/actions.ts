import { actionsOf } from '@/store/actions';

import { pageOf } from '../readPage';
import { type IdeasQuery, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).IdeasV2Sagas);

export const getListIdeaV2Pending = action('IDEA_V2_GET_LIST_PENDING', pageOf<IdeasQuery>);
