/*
 * Carries out the to-do actions: each watcher pairs an action with a worker that calls the back
 * end, updates the slices and then invokes the caller's callback. The two lists are reloaded after
 * a filter change or a new to-do, but patched in place after an edit or a confirmation. Comments
 * go through one shared record list that knows which to-do it belongs to. State is changed after
 * the server call has returned, so a call that throws leaves it as it was.
 */
import { isThere } from '@/components/threads/lost';
import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { call, put, select } from '@/store/effects';
import { fetchPage } from '@/store/fetchPage';
import { emptyPage, type PagedList, putFirst, requestKeyOf, withoutRow } from '@/store/pagedList';
import { recordList } from '@/store/recordList';
import {
  creates,
  deletes,
  every,
  latest,
  sends,
  transitions,
  updates,
  type WatcherList,
} from '@/store/watchers';
import { backgroundWorker, invokeCallback, sliceWorker } from '@/store/workers';
import { fileUrl } from '@/utils/fileUrl';

import { leaveLists } from '../calendar/leaveLists';
import * as actions from './actions';
import * as requests from './requests';
import { assigneeOf, listed, saidTo } from './rules';
import { ASSIGNED, DELIVERED, TodoDetailSlice, TodoSlice } from './slice';
import type { TodoItem } from './types';

/**
 * Builds the worker for one of the two lists. `list` names the place in the state, and `creator`
 * and `ask` must belong to that same list.
 */
const getPage = (
  list: 'assigned' | 'delivered',
  creator: typeof actions.getListTodoAssigned,
  ask: typeof requests.getAssigned,
) =>
  sliceWorker(TodoSlice, function* ({ loadMore }: { loadMore: boolean }) {
    // The filter is read from the state and not from the action, so whoever changes it must store
    // it before asking for a page.
    const { filter } = yield* select(state => state.TodoReducer);
    const [rows] = yield* fetchPage({
      held: state => state.TodoReducer[list],
      loadMore,
      ask: page => ask({ ...filter, page }),
      rowsOf: ({ results }) => results,
    });
    // The key comes from the creator without arguments, so it is the same whether this was the
    // first page or a later one.
    const read: PagedList<TodoItem> = { ...rows, requestKey: requestKeyOf(creator()) };
    yield* put(actions.updateListTodoState({ [list]: read }));
  });

function* reloadLists() {
  yield* put(actions.getListTodoAssigned());
  yield* put(actions.getListTodoDelivered());
}

/** Updates a to-do in both lists without reloading them, so that they keep their scroll position. */
function* relist(id: number, change: Partial<TodoItem>) {
  const { assigned, delivered } = yield* select(state => state.TodoReducer);
  // A list without the id keeps its rows as they were, so both lists can be treated alike without
  // knowing which one holds the to-do.
  const changed = (list: PagedList<TodoItem>) => ({
    ...list,
    results: list.results.map(row => (row.id === id ? { ...row, ...change } : row)),
  });
  yield* put(actions.updateListTodoState({ assigned: changed(assigned), delivered: changed(delivered) }));
}

/**
 * Ties the shared list helper to the comments in the detail slice: the first function reads them,
 * the second makes the action that stores them.
 */
const messages = recordList(
  state => state.TodoDetailReducer.comments,
  comments => actions.updateTodoDetailsState({ comments }),
);

export const TodoSagas: WatcherList = [
  latest(
    actions.changeFilter,
    sliceWorker(TodoSlice, function* ({ filter }) {
      // The new filter and the empty pages are stored in one step, so rows of the old filter never
      // stand under the new one. This must come before the reload, which reads the filter from the
      // state.
      yield* put(actions.updateListTodoState({ filter, assigned: emptyPage(), delivered: emptyPage() }));
      yield* reloadLists();
    }),
  ),
  latest(actions.getListTodoAssigned, getPage('assigned', actions.getListTodoAssigned, requests.getAssigned)),
  latest(
    actions.getListTodoDelivered,
    getPage('delivered', actions.getListTodoDelivered, requests.getDelivered),
  ),

  // The forms of a to-do and of its child job may request the list at the same time.
  every(
    actions.getDSNguoiThucHien,
    backgroundWorker(TodoDetailSlice, function* ({ onSuccess }) {
      const { data: users } = yield* call(requests.getUsers);
      yield* put(actions.updateTodoDetailsState({ users }));
      invokeCallback(onSuccess, users);
    }),
  ),
  creates(
    actions.submitSaveTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(requests.create, data);
      // Selects the tab that contains the new to-do, for when the user goes back.
      const { userID } = yield* select(state => state.AuthReducer.user ?? {});
      // The assigned tab is chosen if the user is among the performers: user 7 with performers 3
      // and 7 gets ASSIGNED, with performer 3 alone DELIVERED. Without a signed-in user the id is
      // undefined and DELIVERED is chosen.
      const isOwn = data.nguoiThucHien.some(doer => doer.userID === userID);
      yield* put(actions.changeTab(isOwn ? ASSIGNED : DELIVERED));
      yield* reloadLists();
      // Passes on the new ids of the to-do and its child jobs, which the form needs before it can
      // store jobs one by one.
      invokeCallback(onSuccess, reply.data);
    }),
  ),
  updates(
    actions.submitUpdateTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, known, onSuccess }) {
      // This is the merged version, which may differ from `data`; the lists and the form must both
      // get this one.
      const todo = yield* call(requests.update, data, known);
      yield* relist(todo.id, listed(todo));
      invokeCallback(onSuccess, todo);
    }),
  ),
  transitions(
    actions.submitAcceptDoneTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, thoiGianXacNhan, onSuccess }) {
      yield* call(requests.acceptDone, id, thoiGianXacNhan);
      // Only the fields that confirmation changes are patched. The confirmation time also becomes
      // the completion time that the row shows and compares with the deadline.
      yield* relist(id, { hoanThanh: true, thoiGianHoanThanh: thoiGianXacNhan.valueOf() });
      invokeCallback(onSuccess);
    }),
    'own',
  ),
  deletes(
    actions.submitDeleteTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, onSuccess }) {
      yield* call(requests.remove, id);
      // Runs after the server has deleted the to-do, so a failed request doesn't remove it from
      // the lists.
      yield* leaveLists({ id });
      invokeCallback(onSuccess);
    }),
  ),

  deletes(
    actions.submitDeleteChildTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, onSuccess }) {
      // A child job is deleted by the same request as a to-do, with its own id.
      yield* call(requests.remove, id);
      yield* leaveLists({ id });
      invokeCallback(onSuccess);
    }),
  ),

  latest(
    actions.downloadFile,
    sliceWorker(TodoDetailSlice, function* ({ file: { urlTaiLieu, tenTaiLieu } }) {
      // The inner call runs first: the file is downloaded under its name, and the result is what
      // openFile receives.
      yield* call(openFile, yield* call(downloadFile, fileUrl(urlTaiLieu), tenTaiLieu));
    }),
  ),
  latest(
    actions.getMessages,
    backgroundWorker(TodoDetailSlice, function* ({ id, loadMore, onSuccess }) {
      const comments = yield* messages.load(id, loadMore, page => requests.getComments(id, page));
      // A load may end without a list, and the callback is then left out.
      if (comments) invokeCallback(onSuccess, comments.results);
    }),
  ),
  sends(
    actions.sendTodoMessage,
    sliceWorker(TodoDetailSlice, function* ({ id, message, file, lost }) {
      const user = yield* select(state => state.AuthReducer.user ?? {});
      // Reads the newest page from the server, not from the state, since a message whose reply was
      // lost would be missing there. saidTo keeps the text of the user's own messages only, so a
      // colleague's equal words don't count as a match.
      const read = async () => (await requests.getComments(id, 1)).data.results.map(saidTo(user.userID));
      if (yield* call(isThere, lost, read)) {
        const { of } = yield* select(state => state.TodoDetailReducer.comments);
        // The earlier attempt did arrive, so the thread is reloaded to show it, but only if the
        // state still holds the comments of this to-do. Returning here prevents a second copy.
        if (of === id) yield* put(actions.getMessages(id));
        return;
      }
      const { data } = yield* call(requests.addComment, id, message, file);
      // The reply has only the id and the file's URL, so the rest of the row is built from what
      // was sent. The time is the device's, until the thread is read again.
      const sent = {
        id: data.id,
        id_lich: id,
        noiDung: message,
        thoiGian: Date.now(),
        user: assigneeOf(user),
        fileName: file?.name,
        fileType: file?.type,
        fileUrl: data.fileUrl,
      };
      // The id names the to-do the message was written for, as another one may have been opened
      // while the request ran.
      messages.change(id, held => ({ ...held, results: putFirst(held.results, sent) }));
    }),
    ({ id }) => id,
  ),
  deletes(
    actions.deleteMessage,
    sliceWorker(TodoDetailSlice, function* ({ id }) {
      // Read before the request: the action has only the comment's id, and by the time the server
      // answers the state may hold another to-do's comments.
      const { of } = yield* select(state => state.TodoDetailReducer.comments);
      yield* call(requests.deleteComment, id);
      messages.change(of, held => withoutRow(held, id));
    }),
  ),
];
