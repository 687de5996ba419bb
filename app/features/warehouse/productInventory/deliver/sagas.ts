import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListDeliverAndReciveProduct } from './actions';
import { askHandOvers } from './requests';
import { DeliverAndReceiveSlice } from './slice';

export const DeliverAndReceiveSagas: WatcherList = [
  latest(
    getListDeliverAndReciveProduct,
    sliceWorker(DeliverAndReceiveSlice, function* ({ query, loadMore }) {
      const [listGiaoNhan, { listChiNhanh, listBoPhan }] = yield* nextPage({
        held: state => state.DeliverAndReceiveReducer.listGiaoNhan,
        loadMore,
        ask: page => askHandOvers({ ...query, page }),
        rowsOf: ({ result }) => result,
      });
      yield* put(
        DeliverAndReceiveSlice.actions.updateDeliverAndReceiveState({
          listGiaoNhan,
          listChiNhanh,
          listBoPhan,
        }),
      );
    }),
  ),
];
