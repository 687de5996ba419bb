import { sendAll } from '@/services/sendAll';
import { call } from '@/store/effects';
import { sends, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';
import type { Photo } from '@/utils/photos';

import * as actions from './actions';
import { addImage } from './requests';
import { TruckSlice } from './slice';

export const TruckSagas: WatcherList = [
  sends(
    actions.addImageBillToTruckStart,
    sliceWorker(TruckSlice, function* ({ param: { id, images }, onSuccess }) {
      const store = async (photo: Photo) => {
        const { data } = await addImage(id, photo);
        invokeCallback(onSuccess, photo, data);
      };
      const { failure } = yield* call(sendAll<Photo>, images, store);
      if (failure) throw failure;
    }),
    ({ param }) => param.id,
  ),
];
