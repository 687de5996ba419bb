import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askIdeas } from './requests';
import { IdeasV2Slice } from './slice';
import { listOf } from './tabs';

export const IdeasV2Sagas: WatcherList = [
  latest(
    actions.getListIdeaV2Pending,
    sliceWorker(IdeasV2Slice, function* ({ query, loadMore }) {
      const list = listOf(query.filter_id);
      const [ideas] = yield* nextPage({
        held: state => state.IdeasV2Reducer[list],
        loadMore,
        ask: page => askIdeas({ ...query, page }),
        rowsOf: ({ results }) => results,
        idOf: ({ idPost }) => idPost,
      });
      yield* put(IdeasV2Slice.actions.updateIdeaV2State({ [list]: ideas }));
    }),
  ),
];
