/*
 * Carries out the administrators' actions: a worker takes the payload of an action, calls a
 * service and passes on what comes back. Comments go to the store, where a page or a decision is
 * worked into the list held there. The other workers answer the `onSuccess` of the payload and put
 * no data in the store. `AdminSagas` ties the action types to the workers.
 */
import { call, put, select } from '@/store/effects';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, globalWorker, quietWorker, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { withoutComment, withPage } from './pendingComments';
import * as services from './services';
import { AdminCommentSlice, AdminConfigServerSlice, AdminPasswordSlice, AdminSalarySlice } from './slice';
import * as T from './types';

const pending = (state: App.State) => state.AdminCommentReducer.data;

/**
 * Reads the held list twice, before and after the request, because decisions on comments can
 * change it in between.
 */
const getComments = sliceWorker<typeof actions.getComments>(AdminCommentSlice, function* ({ loadMore }) {
  const asked = yield* select(pending);
  // Loading more ends here without a request once `next` says that nothing follows; a load from
  // the start goes on regardless.
  if (loadMore && !asked.next) return;
  // With page 2 held, loading more asks for page 3.
  const { data } = yield* call(services.getPendingComments, loadMore ? asked.page + 1 : 1);
  // `withPage` drops from the new list each comment that `asked` had and `now` has no longer, so
  // one accepted or deleted during the request doesn't come back. It compares the comment objects,
  // not their ids.
  const now = yield* select(pending);
  yield* put(actions.updateAdminCommentState({ data: withPage(asked, now, data.results, loadMore) }));
});

/**
 * Makes the workers for accepting and deleting, which differ only in the service they call. The
 * comment leaves the held list after the call has succeeded; if the call throws, the list stays as
 * it is.
 */
const decide = (send: (id: number) => Promise<unknown>) =>
  sliceWorker<{ id: number }>(AdminCommentSlice, function* ({ id }) {
    yield* call(send, id);
    // The list is read after the call, so a page that arrived meanwhile isn't lost. With 40
    // comments held in pages of 20, taking one out leaves 39 and sets the page to 1, so page 2 is
    // asked for again. With none left the page is 0, and the load below starts at page 1.
    const data = withoutComment(yield* select(pending), id);
    yield* put(actions.updateAdminCommentState({ data }));
    // An empty list can't be scrolled on to the comments that still wait.
    if (!data.results.length && data.next) yield* put(actions.getComments(true));
  });

const acceptComment = decide(services.acceptComment);
const deleteComment = decide(services.deleteComment);

const searchUser = quietWorker<typeof actions.searchUser>(function* ({ keyword, onSuccess }) {
  const { data } = yield* call(services.searchUser, keyword);
  answer(onSuccess, data);
});

const resetPassword = sliceWorker<typeof actions.submitResetPassword>(
  AdminPasswordSlice,
  function* ({ users, onSuccess }) {
    const { data } = yield* call(services.resetPassword, users);
    answer(onSuccess, data);
  },
);

const getDSDonVi = sliceWorker<typeof actions.getDSDonViForSalary>(
  AdminSalarySlice,
  function* ({ onSuccess }) {
    const { data } = yield* call(services.getUnits);
    answer(onSuccess, data);
  },
);

const getDSBangLuong = sliceWorker<typeof actions.getListSalaryDonVi>(
  AdminSalarySlice,
  function* ({ maChiNhanh, thang, nam, onSuccess }) {
    const { data } = yield* call(services.getTable, maChiNhanh, thang, nam);
    answer(onSuccess, data);
  },
);

const getBangLuongChiTiet = sliceWorker<typeof actions.getSalaryDetail>(
  AdminSalarySlice,
  function* ({ maNS_ID, thang, nam, onSuccess }) {
    const { data } = yield* call(services.getPayslip, maNS_ID, thang, nam);
    answer(onSuccess, data);
  },
);

const loadData = sliceWorker<typeof actions.getAdminServerData>(
  AdminConfigServerSlice,
  function* ({ onSuccess }) {
    const { data } = yield* call(services.getConfigs);
    answer(onSuccess, data);
  },
);

const updateConfig = sliceWorker<typeof actions.updateAdminServerConfig>(
  AdminConfigServerSlice,
  function* (change) {
    yield* call(services.updateConfig, change.code, change.value);
    // There is no data to hand over: the caller learns only that the change went through.
    answer(change.onSuccess);
  },
);

const syncMongoDB = globalWorker<typeof actions.syncMongoDB>(function* ({ onSuccess }) {
  const { data } = yield* call(services.syncMongoDB);
  // Only success is answered here; the `false` comes from the `onError` that the action carries.
  answer(onSuccess, true, data.message);
});

const id = (payload: { id: number }) => payload.id;

/**
 * What only reads goes through `latest`, what changes something on the back end through `first`. A
 * changed setting is told apart by its `code`, a decided comment by its id.
 */
export const AdminSagas: WatcherList = [
  latest(T.ADMIN_COMMENT_GET_LIST, getComments),
  first(T.ADMIN_COMMENT_SUBMIT_ACCEPT, acceptComment, id),
  first(T.ADMIN_COMMENT_SUBMIT_DELETE, deleteComment, id),
  latest(T.ADMIN_PASSWORD_SEARCH_USER, searchUser),
  first(T.ADMIN_PASSWORD_SUBMIT_RESET, resetPassword),
  latest(T.ADMIN_SALARY_GET_LIST_DV, getDSDonVi),
  latest(T.ADMIN_SALARY_GET_LIST_DATA, getDSBangLuong),
  latest(T.ADMIN_SALARY_GET_DETAIL, getBangLuongChiTiet),
  latest(T.ADMIN_SERVER_LOAD_DATA, loadData),
  first(T.ADMIN_SERVER_UPDATE_DATA, updateConfig, ({ code }) => code),
  first(T.ADMIN_SYNC_MONGODB, syncMongoDB),
];
