import { openFile, type StoredFile } from '@/platform/files';
import type { PayloadOf } from '@/store/actions';
import { call, put, select } from '@/store/effects';
import { appendPage } from '@/store/pagedList';
import { latest, type WatcherList } from '@/store/watchers';
import { answer, quietWorker, sliceWorker } from '@/store/workers';
import { asList, asText } from '@/utils/common';

import { updateBadgeNumber } from '../notification/actions';
import * as actions from './actions';
import * as services from './services';
import { DocumentDetailSlice, DocumentsSlice } from './slice';
import type { InternalDocumentItem, OpenedFile } from './types';

const internal = {
  list: 'vbnb',
  key: 'noibo',
  getList: services.getList,
  update: actions.updateVBNBData,
} as const;

const incoming = {
  list: 'vbden',
  key: 'den',
  getList: services.getIncoming,
  update: actions.updateVBDenData,
} as const;

type Kind = typeof internal | typeof incoming;

function* loadList(
  { list, key, getList, update }: Kind,
  loadMore: boolean,
  onSuccess?: ((list: InternalDocumentItem[]) => void) | null,
) {
  const { [list]: held, filter } = yield* select(state => state.DocumentsReducer);
  if (loadMore && !held.next) return;
  const page = loadMore ? held.page + 1 : 1;
  const { data } = yield* call(getList, { page, search: filter[key].search });
  // Meanwhile another search may have begun: its list is another one.
  const now = yield* select(state => state.DocumentsReducer);
  if (now.filter[key] !== filter[key] || now[list] !== held) return;
  const found = appendPage(held, data.results, loadMore);
  yield* put(update(null, found));
  answer(onSuccess, found.results);
}

const load = (kind: Kind) =>
  sliceWorker<PayloadOf<typeof actions.getListVBNoiBo>>(DocumentsSlice, ({ loadMore, onSuccess }) =>
    loadList(kind, loadMore, onSuccess),
  );

const search = (kind: Kind) =>
  sliceWorker<PayloadOf<typeof actions.changeVBNBFilter>>(DocumentsSlice, function* ({ filter }) {
    yield* put(kind.update(filter));
    yield* loadList(kind, false);
  });

function* open(file: StoredFile, onSuccess: ((opened: OpenedFile) => void) | null) {
  yield* call(openFile, file);
  answer(onSuccess, { path: file.uri, name: file.name });
}

export const DocumentSagas: WatcherList = [
  latest(actions.getListVBNoiBo, load(internal)),
  latest(actions.changeVBNBFilter, search(internal)),
  latest(actions.getListVBDen, load(incoming)),
  latest(actions.changeVBDenFilter, search(incoming)),
  latest(
    actions.getFileVBNB,
    sliceWorker(DocumentsSlice, function* ({ id, trichYeu, onSuccess }) {
      yield* open(yield* call(services.getDocumentFile, id, asText(trichYeu)), onSuccess);
    }),
  ),
  latest(
    actions.getDocumentDetail,
    sliceWorker(DocumentDetailSlice, function* ({ id, onSuccess }) {
      const { data } = yield* call(services.getDetail, id);
      const files = [...asList(data.files)];
      yield* put(actions.updateDocumentDetailState({ detail: data.data, files }));
      answer(onSuccess, data.data, files);
    }),
    // Two open documents load side by side.
    ({ id }) => id,
  ),
  latest(
    actions.showFileInDetail,
    sliceWorker(DocumentDetailSlice, function* ({ fileId, fileName, onSuccess }) {
      yield* open(yield* call(services.getAttachment, fileId, asText(fileName)), onSuccess);
    }),
  ),
  latest(
    actions.setReadDocument,
    quietWorker(function* ({ id, onSuccess }) {
      const { data } = yield* call(services.setRead, id);
      yield* put(updateBadgeNumber(data.badgeNumber));
      answer(onSuccess);
    }),
    ({ id }) => id,
  ),
];
