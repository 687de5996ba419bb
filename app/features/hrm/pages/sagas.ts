import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker, sliceWorker } from '@/store/workers';
import { asList } from '@/utils/common';

import { handOverResults } from '../handOverResults';
import { HrmSlice, updateHrmState } from '../slice';
import * as actions from './actions';
import * as services from './services';

export const PageSagas: WatcherList = [
  send(
    actions.updatePageAvatar,
    sliceWorker(HrmSlice, function* ({ data, onSuccess, onEndLoading }) {
      try {
        answer(onSuccess, (yield* call(services.sendAvatar, data)).data.url);
      } finally {
        answer(onEndLoading);
      }
    }),
  ),
  send(
    actions.updatePageCoverImage,
    sliceWorker(HrmSlice, function* ({ data, onSuccess, onEndLoading }) {
      try {
        yield* call(services.sendCover, data);
        answer(onSuccess, data.image.path);
      } finally {
        answer(onEndLoading);
      }
    }),
  ),
  latest(
    actions.getHrm_Page_Manager,
    asideWorker(HrmSlice, function* ({ onSuccess, onEndLoading }) {
      try {
        const dataPageManager = [...asList((yield* call(services.getManagedPages)).data.results)];
        yield* put(updateHrmState({ dataPageManager }));
        answer(onSuccess, dataPageManager);
      } finally {
        answer(onEndLoading);
      }
    }),
  ),
  latest(actions.getHrm_Page_Info, globalWorker(handOverResults(services.getPage))),
];
