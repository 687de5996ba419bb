/*
 * Carries out the feature's actions: each worker calls a service or the text recognition and hands
 * the outcome to the action's `onSuccess`. Only the history also goes into the slice; the other
 * replies reach just the caller. A worker that throws never gets to its `answer`, so `onSuccess`
 * stands for success alone.
 */
import { recognizeText } from '@/platform/textRecognition';
import { Failure } from '@/services/normalizeError';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, sliceWorker } from '@/store/workers';

import { tellsEnd } from '../../hrm/tellsEnd';
import * as actions from './actions';
import { refuseCardPhoto } from './card';
import * as services from './services';
import { UpdateCCCDSlice, updateUpdateCCCDState } from './slice';

export const UpdateCCCDSagas: WatcherList = [
  latest(
    actions.onCheckQr,
    sliceWorker(
      UpdateCCCDSlice,
      tellsEnd(function* ({ data, onSuccess }) {
        const reply = yield* call(services.check, data);
        // `results` is null where nobody was found; the empty object lets callers read a field
        // without a null check.
        answer(onSuccess, reply.data.results ?? {});
      }),
    ),
  ),
  latest(
    actions.onCheckImageCCCD,
    // The cropper, which stays open meanwhile, shows that it works.
    asideWorker(
      UpdateCCCDSlice,
      tellsEnd(function* ({ data: { uri, side, cccd }, onSuccess }) {
        const recognized = yield* call(() => recognizeText(uri).catch(() => undefined));
        // Both a failed recognition and an empty result end here, before the callback, whose
        // undefined would mean that the photo is accepted.
        if (!recognized) throw new Failure('CẢNH BÁO', 'Không đọc được ảnh này, hãy chụp lại!');
        answer(onSuccess, refuseCardPhoto(side, recognized.text, cccd));
      }),
    ),
  ),
  send(
    actions.updateCCCD,
    sliceWorker(UpdateCCCDSlice, function* ({ data, onSuccess }) {
      yield* call(services.update, data);
      // Comes after the call has returned, and passes no reply on.
      answer(onSuccess);
    }),
  ),
  latest(
    actions.getHistory,
    sliceWorker(
      UpdateCCCDSlice,
      tellsEnd(function* ({ loadMore, data, onSuccess }) {
        const { data_history: held } = yield* select(state => state.UpdateCCCDReducer);
        // Without a next page the worker ends here: no request, no change of the slice and no
        // `onSuccess`.
        if (loadMore && !held.next) return;
        // With page 2 held, loading more asks for page 3; otherwise it starts again at 1. `page`
        // stands last, so it overrides one in `data`.
        const reply = yield* call(services.getHistory, { ...data, page: loadMore ? held.page + 1 : 1 });
        // One person can have updated a card several times.
        const data_history = appendPage(
          held,
          reply.data.results,
          loadMore,
          ({ idNhanSu, createdAt }) => `${idNhanSu} ${createdAt}`,
        );
        // The slice is updated before the answer, so a callback that reads the store finds the new
        // list there. It receives the whole joined list, not just the new page.
        yield* put(updateUpdateCCCDState({ data_history }));
        answer(onSuccess, data_history.results);
      }),
    ),
  ),
  latest(
    actions.onGetHistoryDetail,
    sliceWorker(
      UpdateCCCDSlice,
      tellsEnd(function* ({ data, onSuccess }) {
        const reply = yield* call(services.getDetail, data);
        answer(onSuccess, reply.data.results);
      }),
    ),
  ),
];
