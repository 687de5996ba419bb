import { commentWorkers } from '@/components/threads/comments/workers';
import { call, put, select } from '@/store/effects';
import { requestKeyOf } from '@/store/pagedList';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { addComment, deleteComment, getComments, getReplies } from './comments';
import { askPoints } from './requests';
import { withPoints } from './rules';
import { IdeasDetailSlice } from './slice';
import type { DiemDangKyItem } from './types';

export const ProposalSagas: WatcherList = [
  latest(
    actions.getDiemDetailByIdea,
    sliceWorker(IdeasDetailSlice, function* ({ id, loadMore }) {
      const { chiTietDiem: held } = yield* select(state => state.IdeasDetailReducer);
      let page = loadMore ? held.page : 0;
      let added: DiemDangKyItem[];
      let next: boolean;
      let totals;
      // Goes on to the next page if nobody on this one has earned points.
      do {
        const { danhsach, ...rest } = (yield* call(askPoints, id, ++page)).data.results;
        added = danhsach.filter(withPoints);
        next = danhsach.length > 0;
        totals = rest;
      } while (next && !added.length);
      const results = loadMore ? [...held.results, ...added] : added;
      const requestKey = requestKeyOf(actions.getDiemDetailByIdea(id, false));
      const chiTietDiem = { ...totals, results, page, next, requestKey };
      yield* put(IdeasDetailSlice.actions.updateIdeasDetailState({ chiTietDiem }));
    }),
  ),
  ...commentWorkers(actions.comments, {
    slice: IdeasDetailSlice,
    read: state => state.IdeasDetailReducer,
    write: IdeasDetailSlice.actions.updateIdeasDetailState,
    services: { addComment, deleteComment, getComments, getReplies },
  }),
];
