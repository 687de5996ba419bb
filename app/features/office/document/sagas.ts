import { openFile, type StoredFile } from '@/platform/files';
import { call, put, select } from '@/store/effects';
import { fetchPage } from '@/store/fetchPage';
import { requestKeyOf } from '@/store/pagedList';
import { latest, updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, quietWorker, sliceWorker } from '@/store/workers';

import { updateBadgeNumber } from '../../main/notification/actions';
import * as actions from './actions';
import { askDocuments, getAttachment, getDocumentFile, markRead } from './requests';
import { DocumentDetailSlice, DocumentsSlice } from './slice';
import type { InternalDocumentItem, OpenedFile } from './types';

function* loadList(loadMore: boolean, onSuccess?: ((list: InternalDocumentItem[]) => void) | null) {
  const { vbnb, filter } = yield* select(state => state.DocumentsReducer);
  if (loadMore && !vbnb.next) return;
  const [rows] = yield* fetchPage({
    held: state => state.DocumentsReducer.vbnb,
    loadMore,
    ask: page => askDocuments({ page, search: filter.noibo.search }),
    rowsOf: ({ results }) => results,
  });
  // Meanwhile another search may have begun: its list is another one.
  if ((yield* select(state => state.DocumentsReducer)).filter !== filter) return;
  const answers = requestKeyOf(actions.changeVBNBFilter(filter.noibo));
  yield* put(actions.updateVBNBData(null, { ...rows, requestKey: answers }));
  invokeCallback(onSuccess, rows.results);
}

function* open(file: StoredFile, onSuccess: ((opened: OpenedFile) => void) | null) {
  yield* call(openFile, file);
  invokeCallback(onSuccess, { path: file.uri, name: file.name });
}

export const DocumentSagas: WatcherList = [
  latest(
    actions.getListVBNoiBo,
    sliceWorker(DocumentsSlice, ({ loadMore, onSuccess }) => loadList(loadMore, onSuccess)),
  ),
  latest(
    actions.changeVBNBFilter,
    sliceWorker(DocumentsSlice, function* ({ filter }) {
      yield* put(actions.updateVBNBData(filter));
      yield* loadList(false);
    }),
  ),
  latest(
    actions.getFileVBNB,
    sliceWorker(DocumentsSlice, function* ({ id, trichYeu, onSuccess }) {
      yield* open(yield* call(getDocumentFile, id, trichYeu), onSuccess);
    }),
  ),
  latest(
    actions.showFileInDetail,
    sliceWorker(DocumentDetailSlice, function* ({ fileId, fileName, onSuccess }) {
      yield* open(yield* call(getAttachment, fileId, fileName), onSuccess);
    }),
  ),
  updates(
    actions.setReadDocument,
    quietWorker(function* ({ id, onSuccess }) {
      const { data } = yield* call(markRead, id);
      yield* put(updateBadgeNumber(data.badgeNumber));
      invokeCallback(onSuccess);
    }),
    ({ id }) => id,
  ),
];
