import { commentWorkers } from '@/components/threads/comments/workers';
import { call, put, select } from '@/store/effects';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { readPage } from '../readPage';
import * as actions from './actions';
import { withPoints } from './rules';
import * as services from './services';
import { addComment, deleteComment, getComments, getReplies } from './services';
import { IdeasDetailSlice, IdeasSlice } from './slice';
import type { DiemDangKyItem } from './types';

export const ProposalSagas: WatcherList = [
  latest(
    actions.getListIdeas,
    readPage({
      slice: IdeasSlice,
      held: state => state.IdeasReducer.data,
      write: data => IdeasSlice.actions.updateIdeasState({ data }),
      ask: services.getList,
      idOf: ({ id_Ytuong }) => id_Ytuong,
    }),
  ),
  latest(
    actions.getDiemDetailByIdea,
    sliceWorker(IdeasDetailSlice, function* ({ id, loadMore }) {
      const { chiTietDiem: held } = yield* select(state => state.IdeasDetailReducer);
      let page = loadMore ? held.page : 0;
      let added: DiemDangKyItem[];
      let next: boolean;
      let totals;
      // A page can hold nobody who has earned points, though a later one does.
      do {
        const { danhsach, ...rest } = (yield* call(services.getPoints, id, ++page)).data.results;
        added = danhsach.filter(withPoints);
        next = danhsach.length > 0;
        totals = rest;
      } while (next && !added.length);
      const results = loadMore ? [...held.results, ...added] : added;
      const chiTietDiem = { ...totals, of: id, results, page, next };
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
