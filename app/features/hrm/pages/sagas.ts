/*
 * Connects the page actions to the calls in `services` and passes the answers on. The two picture
 * uploads share one worker builder and differ only in the call they are given. The list of
 * moderated pages goes into the slice as well as to `onSuccess`, while the read of a single page
 * is left to `handOverResults`.
 */
import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, globalWorker } from '@/store/workers';
import { asList } from '@/utils/common';

import { handOverResults } from '../handOverResults';
import { HrmSlice, updateHrmState } from '../slice';
import { tellsEnd } from '../tellsEnd';
import type { WithData } from '../withData';
import * as actions from './actions';
import * as services from './services';

/** Its button shows that it works: photos need minutes on a poor network. */
const changePicture = (upload: typeof services.sendAvatar) =>
  asideWorker(
    HrmSlice,
    tellsEnd(function* ({ data, onSuccess }: WithData<actions.PagePicture, string>) {
      const reply = yield* call(upload, data);
      // With `||` an empty url falls back to the local path just as a missing one does, so the
      // caller still gets a picture to show.
      answer(onSuccess, reply.data?.url || data.image.path);
    }),
  );

const pictureOf = ({ data }: { data: actions.PagePicture }) => data.image.path;

export const PageSagas: WatcherList = [
  send(actions.updatePageAvatar, changePicture(services.sendAvatar), pictureOf),
  send(actions.updatePageCoverImage, changePicture(services.sendCover), pictureOf),
  latest(
    actions.getHrm_Page_Manager,
    asideWorker(
      HrmSlice,
      tellsEnd(function* ({ onSuccess }) {
        // One new array serves both the state and `onSuccess`.
        const dataPageManager = [...asList((yield* call(services.getManagedPages)).data.results)];
        yield* put(updateHrmState({ dataPageManager }));
        answer(onSuccess, dataPageManager);
      }),
    ),
  ),
  latest(actions.getHrm_Page_Info, globalWorker(handOverResults(services.getPage))),
];
