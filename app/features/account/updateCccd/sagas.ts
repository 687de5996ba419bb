import { recognizeText } from '@/platform/textRecognition';
import { Failure } from '@/services/normalizeError';
import { call, put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { refuseCardPhoto } from './card';
import { askHistory } from './requests';
import { UpdateCCCDSlice } from './slice';

export const UpdateCCCDSagas: WatcherList = [
  latest(
    actions.onCheckImageCCCD,
    // The cropper, which stays open meanwhile, shows that it works.
    asideWorker(UpdateCCCDSlice, function* ({ data: { uri, side, cccd }, onSuccess }) {
      const recognized = yield* call(() => recognizeText(uri).catch(() => undefined));
      if (!recognized) throw new Failure('CẢNH BÁO', 'Không đọc được ảnh này, hãy chụp lại!');
      answer(onSuccess, refuseCardPhoto(side, recognized.text, cccd));
    }),
  ),
  latest(
    actions.getHistory,
    sliceWorker(UpdateCCCDSlice, function* ({ loadMore }) {
      const [data_history] = yield* nextPage({
        held: state => state.UpdateCCCDReducer.data_history,
        loadMore,
        ask: page => askHistory({ page }),
        rowsOf: ({ results }) => results,
        // One person can have updated a card several times.
        idOf: ({ idNhanSu, createdAt }) => `${idNhanSu} ${createdAt}`,
      });
      yield* put(UpdateCCCDSlice.actions.updateUpdateCCCDState({ data_history }));
    }),
  ),
];
