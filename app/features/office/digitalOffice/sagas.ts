/*
 * Connects the actions of the digital office to its requests. A worker gets its data through
 * `ask`, which supplies the token, and `office` around it turns failures into ones with a code and
 * calls `onDone` at the end. Lists, filter catalogs and the waiting count are stored in the slice;
 * details, templates, staff and action replies go just to `onSuccess`. Opening an attachment does
 * without both helpers: it sends no token through `ask` and shows its own error message.
 */
import { type AxiosResponse, isAxiosError } from 'axios';
import type { SagaGenerator } from 'typed-redux-saga';

import { showMessage } from '@/components/root/FlashMessageHost';
import { openFile } from '@/platform/files';
import { Failure, isUnconfirmed, normalizeError } from '@/services/normalizeError';
import { all, call, optional, put, select } from '@/store/effects';
import { mergePage } from '@/store/fetchPage';
import { type PagedList, requestKeyOf } from '@/store/pagedList';
import { latest, transitions, type WatcherList, type Worker } from '@/store/watchers';
import { backgroundWorker, invokeCallback, sliceWorker } from '@/store/workers';
import { filledBy } from '@/utils/merge';

import * as actions from './actions';
import * as requests from './requests';
import { filterCatalogs, listOf, waitingCount } from './rules';
import { dropToken, officeToken } from './session';
import { updateVPS_State, VPSSlice } from './slice';
import type { VPSDetailReply, VPSDocumentItem, VPSDocumentKey } from './types';

/**
 * The token comes first, so that `ask` can put it before whatever other arguments a request takes.
 */
type Service<A extends unknown[], R> = (token: string, ...args: A) => Promise<AxiosResponse<R>>;

/** Asks the digital office, which refuses a token that has expired: then once more with a new one. */
function* ask<A extends unknown[], R>(service: Service<A, R>, ...args: A): SagaGenerator<R, any> {
  // Outside the `try`: a failed sign-in goes straight to the caller and isn't taken for a refused
  // token.
  const token = yield* call(officeToken);
  try {
    return (yield* call(service, token, ...args)).data;
  } catch (failure) {
    // Any failure but a 401 passes on unchanged, a missing response included.
    if (!isAxiosError(failure) || failure.response?.status !== 401) throw failure;
  }
  // Has to come before the next `officeToken`, which would otherwise return the stored, refused
  // token again. If parallel requests are refused with the same token, the later ones find it gone
  // or replaced and share the new one.
  dropToken(token);
  // Not caught here: a second 401 reaches the caller, so there is no endless repetition.
  return (yield* call(service, yield* call(officeToken), ...args)).data;
}

/** Failures without a code of the digital office get this one. */
function office<P>(
  work: (payload: P) => SagaGenerator<unknown, any>,
  code = 'VPS_09',
  wrap = sliceWorker<P>,
): Worker<P> {
  const worker = wrap(VPSSlice, function* (payload) {
    try {
      yield* work(payload);
    } catch (failure) {
      // Keeps a more precise code, such as VPS_08 from the sign-in or VPS_11 from a rejected
      // action.
      if (failure instanceof Failure) throw failure;
      // The new failure replaces the old one, so what `isUnconfirmed` finds in the old one has to
      // be handed over here.
      throw new Failure(code, normalizeError(failure).message, isUnconfirmed(failure));
    }
  });
  return function* (action, sends) {
    try {
      yield* worker(action, sends);
    } finally {
      // Runs after success, failure and cancellation alike. The payload type doesn't promise an
      // `onDone`, hence the cast.
      invokeCallback((action.payload as { onDone?: () => void }).onDone);
    }
  };
}

/**
 * Ids repeat between sources, so both numbers are needed: ID 5 of source 2 gives "2 5".
 */
const idOf = ({ ID_Nguon, ID }: VPSDocumentItem) => `${ID_Nguon} ${ID}`;
/**
 * Must build the same text as `idOf`, since `readWhole` compares the two. As text, a 5 and a "5"
 * from route parameters are equal.
 */
const keyOf = ({ data }: { data: VPSDocumentKey }) => `${data.ID_Nguon} ${data.Id_VanBan}`;

/**
 * Loads a document with its buttons and files in parallel, which takes a third of the time on a slow network.
 * Fields that the response omits are taken from the lists.
 */
const readWhole = (getDetail: typeof requests.getDetail) =>
  function* ({ data, onSuccess }: { data: VPSDocumentKey; onSuccess?: (reply: VPSDetailReply) => void }) {
    // The detail is required, and its failure fails the whole; buttons and files are optional and
    // may be missing from the reply.
    const { detail, buttons, files } = yield* all({
      detail: ask(getDetail, data),
      buttons: optional(ask(requests.getButtons, data)),
      files: optional(ask(requests.getFiles, data)),
    });
    // An empty detail ends the work without `onSuccess`.
    if (!detail) return;
    // Read after the responses, so that rows which arrived meanwhile count too. `row` is undefined
    // if none of the three lists holds the document.
    const { data: found, dataChoDuyet, data_DaDuyet } = yield* select(state => state.VPS_Reducer);
    const rows = [found, dataChoDuyet, data_DaDuyet].flatMap(({ results }) => results);
    const row = rows.find(listed => idOf(listed) === keyOf({ data }));
    invokeCallback(onSuccess, { detail: filledBy(detail, row), buttons, files });
  };

/** Names of the flags that say that a list has to be reloaded; reset after loading. */
const reloadFlag = { data: undefined, dataChoDuyet: 'reload_ChoDuyetTab', data_DaDuyet: 'reload_DaDuyetTab' };

export const VPS_Sagas: WatcherList = [
  latest(
    actions.getDM_Filter_VPS,
    office(
      function* ({ onSuccess }) {
        // None of these is optional: if one fails, neither the catalogs nor the count is updated.
        const { departments, kinds, sources, counts } = yield* all({
          departments: ask(requests.getDepartments),
          kinds: ask(requests.getCatalog, 'LoaiVanBan'),
          sources: ask(requests.getCatalog, 'NguonVanBan'),
          counts: ask(requests.getWaitingCounts),
        });
        const countVBChoDuyet = waitingCount(counts);
        const dm_filter = filterCatalogs(departments, kinds, sources);
        yield* put(updateVPS_State({ dm_filter, countVBChoDuyet }));
        invokeCallback(onSuccess, dm_filter);
      },
      undefined,
      backgroundWorker,
    ),
  ),
  latest(
    actions.VPS_traCuu_Chung,
    office(function* ({ loadMore, dataFilter, onSuccess }) {
      const list = listOf(dataFilter);
      const held = yield* select(state => state.VPS_Reducer[list]);
      // After the last page there is nothing to request; the list stays as it is and `onSuccess`
      // isn't called.
      if (loadMore && !held.next) return;
      // Waiting and decided documents share one request; `choDuyet` in the filter tells them
      // apart.
      const service = list === 'data' ? requests.search : requests.searchPending;
      // With page 2 held, loading more asks for page 3; a new search starts at 1 again.
      const page = loadMore ? held.page + 1 : 1;
      const rows = yield* ask(service, { ...dataFilter, page });
      // Built with `loadMore` false for later pages too, so the key depends on the filter and not
      // on the page.
      const answers = requestKeyOf(actions.VPS_traCuu_Chung(false, dataFilter));
      const found: PagedList<VPSDocumentItem> = {
        ...(yield* mergePage(held, rows, loadMore, idOf)),
        requestKey: answers,
      };
      // For `data` the flag name is undefined and nothing is added; for `dataChoDuyet`,
      // `reload_ChoDuyetTab` becomes false. A failed request doesn't get here, so its flag stays
      // set.
      yield* put(updateVPS_State({ [list]: found, ...(reloadFlag[list] && { [reloadFlag[list]]: false }) }));
      invokeCallback(onSuccess, found.results);
    }),
    ({ dataFilter }) => listOf(dataFilter),
  ),
  latest(
    actions.VPS_traCuu_VBM,
    office(function* ({ data, onSuccess }) {
      invokeCallback(onSuccess, yield* ask(requests.searchTemplates, data));
    }),
  ),
  latest(actions.VPS_traCuu_Detail, office(readWhole(requests.getDetail), 'DETAIL'), keyOf),
  latest(actions.onGetChitiet_ChoThamDinh_ById_VBM, office(readWhole(requests.getAppraisal)), keyOf),
  transitions(
    actions.onAction_ThamDinh_ById_ThamDinh_VBM,
    office(function* ({ data, onSuccess }) {
      // `onSuccess` gets the reply before the error check, so the screen can react to a rejected
      // action too.
      const reply = yield* ask(requests.sendAction, data);
      invokeCallback(onSuccess, reply);
      // The digital office may reject a request with status 200.
      if (reply.error) throw new Failure('VPS_11', reply.error);
    }),
    'own',
  ),
  latest(
    actions.onGetDS_NhanVienChuyenTiep_ByIdBoPhan,
    office(function* ({ data, onSuccess }) {
      invokeCallback(onSuccess, yield* ask(requests.getStaff, data));
    }),
  ),
  latest(
    actions.openAttachment,
    sliceWorker(VPSSlice, function* ({ address }) {
      try {
        yield* call(openFile, yield* call(requests.getAttachment, address));
        // eslint-disable-next-line no-restricted-syntax -- Nobody asks whether a file was opened.
      } catch (failure) {
        // A 404 shows "Lỗi: 404"; without a response the normalized message is shown.
        const status = isAxiosError(failure) ? failure.response?.status : undefined;
        // An error can also have status 200: then the message is shown instead.
        const why = status && status >= 400 ? status : normalizeError(failure).message;
        showMessage({ type: 'danger', message: `Lỗi: ${why}` });
      }
    }),
  ),
];
