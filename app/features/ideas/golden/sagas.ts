/*
 * Loads a page of golden ideas into the list of the tab that the request names. Reading and
 * writing both go through listOf, so a page lands in the list it was asked for.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readPage } from '../readPage';
import * as actions from './actions';
import { askIdeas } from './requests';
import { IdeasV2Slice } from './slice';
import { listOf } from './tabs';

export const IdeasV2Sagas: WatcherList = [
  latest(
    actions.getListIdeaV2Pending,
    readPage({
      slice: IdeasV2Slice,
      held: (state, { filter_id }) => state.IdeasV2Reducer[listOf(filter_id)],
      write: (ideas, { filter_id }) => IdeasV2Slice.actions.updateIdeaV2State({ [listOf(filter_id)]: ideas }),
      ask: askIdeas,
      idOf: ({ idPost }) => idPost,
    }),
  ),
];
