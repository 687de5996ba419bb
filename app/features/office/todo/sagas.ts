import { openFile } from '@/platform/files';
import { downloadFile } from '@/services/downloadFile';
import { call, put, select } from '@/store/effects';
import { emptyPage, joinPage, type PagedList, putFirst, withoutRow } from '@/store/pagedList';
import { recordList } from '@/store/recordList';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, asideWorker, handOver, sliceWorker } from '@/store/workers';
import { fileUrl } from '@/utils/fileUrl';

import { leaveLists } from '../calendar/leaveLists';
import { updateCalendarState } from '../calendar/slice';
import * as actions from './actions';
import { prepareTodoDays } from './days';
import { assigneeOf, formOf, mergeTodo } from './rules';
import * as services from './services';
import { TodoDetailSlice, TodoSlice } from './slice';
import type { TodoItem } from './types';

const getPage = (list: 'assigned' | 'delivered', ask: typeof services.getAssigned) =>
  sliceWorker(TodoSlice, function* ({ loadMore }: { loadMore: boolean }) {
    const { filter, [list]: asked } = yield* select(state => state.TodoReducer);
    const { data } = yield* call(ask, { ...filter, page: loadMore ? asked.page + 1 : 1 });
    const now = (yield* select(state => state.TodoReducer))[list];
    yield* put(actions.updateListTodoState({ [list]: joinPage(asked, now, data.results, loadMore) }));
  });

function* reloadLists() {
  yield* put(actions.getListTodoAssigned());
  yield* put(actions.getListTodoDelivered());
}

/** A to-do or child job that is gone leaves every list, and the days the calendar holds by performer. */
function* leaveAll(id: number) {
  const rows = yield* leaveLists({ id });
  const { filter } = yield* select(state => state.CalendarReducer);
  yield* put(updateCalendarState({ prepareData: prepareTodoDays(rows, filter) }));
}

const messages = recordList(
  state => state.TodoDetailReducer.comments,
  comments => actions.updateTodoDetailsState({ comments }),
);

export const TodoSagas: WatcherList = [
  latest(
    actions.changeFilter,
    sliceWorker(TodoSlice, function* ({ filter }) {
      yield* put(actions.updateListTodoState({ filter, assigned: emptyPage(), delivered: emptyPage() }));
      yield* reloadLists();
    }),
  ),
  latest(actions.getListTodoAssigned, getPage('assigned', services.getAssigned)),
  latest(actions.getListTodoDelivered, getPage('delivered', services.getDelivered)),

  latest(
    actions.getDSNguoiThucHien,
    asideWorker(TodoDetailSlice, function* ({ onSuccess }) {
      const { data: users } = yield* call(services.getUsers);
      yield* put(actions.updateTodoDetailsState({ users }));
      answer(onSuccess, users);
    }),
  ),
  latest(
    actions.getTodoDetail,
    sliceWorker(
      TodoDetailSlice,
      handOver(({ id }) => services.getDetail(id)),
    ),
  ),
  send(
    actions.submitSaveTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.create, data);
      yield* reloadLists();
      answer(onSuccess, reply.data);
    }),
  ),
  send(
    actions.submitUpdateTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, asked, onSuccess }) {
      const { data: told } = yield* call(services.getDetail, data.id);
      const todo = mergeTodo(formOf(told), asked, data);
      yield* call(services.update, todo);
      yield* reloadLists();
      answer(onSuccess, todo);
    }),
  ),
  send(
    actions.submitAcceptDoneTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, thoiGianXacNhan, onSuccess }) {
      yield* call(services.acceptDone, id, thoiGianXacNhan);
      const time = thoiGianXacNhan.valueOf();
      const confirmed = ({ results, ...list }: PagedList<TodoItem>) => ({
        ...list,
        results: results.map(row =>
          row.id === id ? { ...row, hoanThanh: true, thoiGianHoanThanh: time, thoiGianXacNhan: time } : row,
        ),
      });
      const { assigned, delivered } = yield* select(state => state.TodoReducer);
      yield* put(
        actions.updateListTodoState({ assigned: confirmed(assigned), delivered: confirmed(delivered) }),
      );
      answer(onSuccess);
    }),
  ),
  send(
    actions.submitDeleteTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, onSuccess }) {
      yield* call(services.remove, id);
      yield* leaveAll(id);
      answer(onSuccess);
    }),
  ),

  send(
    actions.submitCreateChildTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, onSuccess }) {
      const reply = yield* call(services.createJob, data);
      answer(onSuccess, reply.data.id);
    }),
  ),
  send(
    actions.submitUpdateChildTodo,
    sliceWorker(TodoDetailSlice, function* ({ data, onSuccess }) {
      yield* call(services.updateJob, data);
      answer(onSuccess);
    }),
    ({ data }) => data.id,
  ),
  send(
    actions.submitDeleteChildTodo,
    sliceWorker(TodoDetailSlice, function* ({ id, onSuccess }) {
      yield* call(services.remove, id);
      yield* leaveAll(id);
      answer(onSuccess);
    }),
    ({ id }) => id,
  ),

  send(
    actions.uploadImages,
    sliceWorker(TodoDetailSlice, function* ({ id, images, onDone }) {
      answer(onDone, (yield* call(services.addFiles, id, images)).data);
    }),
  ),
  send(
    actions.uploadFiles,
    sliceWorker(TodoDetailSlice, function* ({ id, files, onDone }) {
      answer(onDone, (yield* call(services.addFiles, id, files)).data);
    }),
  ),
  latest(
    actions.downloadFile,
    sliceWorker(TodoDetailSlice, function* ({ file: { urlTaiLieu, tenTaiLieu } }) {
      yield* call(openFile, yield* call(downloadFile, fileUrl(urlTaiLieu), tenTaiLieu));
    }),
  ),
  send(
    actions.deleteFile,
    sliceWorker(TodoDetailSlice, function* ({ id, onSuccess }) {
      yield* call(services.deleteFile, id);
      answer(onSuccess);
    }),
    ({ id }) => id,
  ),

  latest(
    actions.getMessages,
    asideWorker(TodoDetailSlice, function* ({ id, loadMore, onSuccess }) {
      const comments = yield* messages.load(id, loadMore, page => services.getComments(id, page));
      if (comments) answer(onSuccess, comments.results);
    }),
  ),
  send(
    actions.sendTodoMessage,
    sliceWorker(TodoDetailSlice, function* ({ id, message, file }) {
      const { data } = yield* call(services.addComment, id, message, file);
      const user = yield* select(state => state.AuthReducer.user ?? {});
      const sent = {
        id: data.id,
        id_lich: id,
        noiDung: message,
        thoiGian: Date.now(),
        user: assigneeOf(user),
        fileName: file?.name ?? null,
        fileType: file?.type ?? null,
        fileUrl: data.fileUrl ?? null,
      };
      messages.change(id, held => ({ ...held, results: putFirst(held.results, sent) }));
    }),
    ({ id }) => id,
  ),
  send(
    actions.deleteMessage,
    sliceWorker(TodoDetailSlice, function* ({ id }) {
      const { of } = yield* select(state => state.TodoDetailReducer.comments);
      yield* call(services.deleteComment, id);
      messages.change(of, held => withoutRow(held, id));
    }),
    ({ id }) => id,
  ),
];
