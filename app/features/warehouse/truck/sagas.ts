import { sendAll } from '@/services/sendAll';
import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { adds, latest, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';
import type { Photo } from '@/utils/photos';

import * as actions from './actions';
import { addImage, askTrucks } from './requests';
import { TruckSlice } from './slice';

export const TruckSagas: WatcherList = [
  latest(
    actions.getListTruckStart,
    sliceWorker(TruckSlice, function* ({ param, loadMore }) {
      const [listTruck] = yield* nextPage({
        held: state => state.ListTruckReducer.listTruck,
        loadMore,
        ask: page => askTrucks({ ...param, page }),
        rowsOf: ({ result }) => result,
      });
      yield* put(TruckSlice.actions.updateListTruckState({ listTruck }));
    }),
  ),
  adds(
    actions.addImageBillToTruckStart,
    sliceWorker(TruckSlice, function* ({ param: { id, images }, onSuccess }) {
      const store = async (photo: Photo) => {
        const { data } = await addImage(id, photo);
        answer(onSuccess, photo, data);
      };
      const { failure } = yield* call(sendAll<Photo>, images, store);
      if (failure) throw failure;
    }),
    ({ param }) => param.id,
  ),
];
