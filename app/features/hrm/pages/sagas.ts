import type { SagaGenerator } from 'typed-redux-saga';

import { call, put, select } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker, sliceWorker } from '@/store/workers';
import { asList } from '@/utils/common';

import { handOverResults } from '../handOverResults';
import { HrmSlice, updateHrmState } from '../slice';
import type { WithData } from '../withData';
import * as actions from './actions';
import * as services from './services';

/** Sends a picture of a page and shows it wherever the user's pages are listed. */
const changePicture = (field: 'avatarUrl' | 'coverImage', upload: typeof services.sendAvatar) =>
  sliceWorker(
    HrmSlice,
    function* ({
      data,
      onSuccess,
      onEndLoading,
    }: WithData<actions.PagePicture, string>): SagaGenerator<void> {
      try {
        const reply = yield* call(upload, data);
        const address = reply.data?.url || data.image.path;
        const { dataPageManager } = yield* select(state => state.HrmReducer);
        yield* put(
          updateHrmState({
            dataPageManager: dataPageManager.map(page =>
              page.maNS === data.pageUser ? { ...page, [field]: address } : page,
            ),
          }),
        );
        answer(onSuccess, address);
      } finally {
        answer(onEndLoading);
      }
    },
  );

export const PageSagas: WatcherList = [
  send(actions.updatePageAvatar, changePicture('avatarUrl', services.sendAvatar)),
  send(actions.updatePageCoverImage, changePicture('coverImage', services.sendCover)),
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
