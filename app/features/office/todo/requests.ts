/*
 * Talks to the back end about to-dos, their child jobs, comments and files. Replies pass through
 * responseAs with a sample of the expected shape. Both updates first read the stored to-do, merge
 * the user's edits into it with onNewest and only then write, so callers must go on with the
 * returned version and not with what they sent.
 */
import { Endpoints } from '@/config/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { TODO } from '../calendar/types';
import { formOf, fullTime, type TodoForm } from './rules';
import { common, idsOf, onNewest, performed, written, writtenJob } from './sent';
import { TodoDetailSlice } from './slice';
import * as T from './types';

const { reads, creates, sends, deletes, updates } = requestsOf(T.PREFIX, TodoDetailSlice);

type ListQuery = T.TodoFilter & { page: number };
/**
 * Both lists share one reply shape and differ only in address; the filter and page travel as the
 * query.
 */
const listAt = (address: string) => (query: ListQuery) =>
  responseAs({ results: [T.todoItem] }, request(address, 'get', query));

export const getAssigned = listAt(Endpoints.LIST_TODO_ASSIGNED);
export const getDelivered = listAt(Endpoints.LIST_TODO_DELIVERED);
export const getUsers = () =>
  responseAs([{ ...T.assignee, tenChiNhanh: maybe('') }], request(Endpoints.USERS_GIAO_VIEC));
/**
 * The plain request, which the updates below use to read the stored version; getTodoDetail is the
 * same request wrapped by `reads`.
 */
export const askTodo = (id: number) =>
  responseAs(T.todoDetail, request(fillUrl(Endpoints.CALENDAR_DETAIL, { id })));
export const getTodoDetail = reads('TODO_DETAIL_GET_DETAILS', askTodo);

/** Returns the saved version. */
export async function update(own: TodoForm, known: readonly TodoForm[]) {
  // Must come before the write: the merge needs the fields as they are stored now, including what
  // colleagues have changed since the form was opened.
  const { data } = await askTodo(own.id);
  const todo = await onNewest(written, own, known, formOf(data));
  // The update address takes the title as tenCongViec, while the form calls it tenViec, so it is
  // renamed on the way out.
  const { tenViec: tenCongViec, ...others } = written(todo);
  await request(fillUrl(Endpoints.UPDATE_CALENDAR, { id: own.id }), 'put', { tenCongViec, ...others });
  return todo;
}

/**
 * A new to-do carries its child jobs along in checkList. Their order matters, because withIds
 * later pairs the returned `subs` with the jobs by index.
 */
const newTodoToSend = (todo: TodoForm) => ({
  loai: TODO,
  tieuDe: todo.tenViec,
  diaDiem: '',
  thongBao1: null,
  ...performed(todo),
  checkList: todo.checkList.map(job => ({
    tieuDe: job.tenCongViec,
    quyTrinh: 0,
    thucHien: idsOf(job.nguoiThucHien),
    ...common(job),
  })),
});

export const create = (todo: TodoForm) =>
  responseAs({ id: 0, subs: [0] }, request(Endpoints.CREATE_CALENDAR, 'post', newTodoToSend(todo)));

export const remove = (id: number) => request(fillUrl(Endpoints.DELETE_CALENDAR, { id }), 'delete');

/**
 * The time goes out as text in the form DD/MM/YYYY HH:mm, so seconds are not sent.
 */
export const acceptDone = (id: number, time: Parameters<typeof fullTime>[0]) =>
  request(fillUrl(Endpoints.CALENDAR_ACCEPT_DONE, { id }), 'put', { thoiGianXacNhan: fullTime(time) });

export const submitCreateChildTodo = creates('TODO_DETAIL_SUBMIT_CREATE_CHILD', (job: T.TodoChildJob) =>
  responseAs(
    { id: 0 },
    request(fillUrl(Endpoints.CHECKLIST_CREATE, { id: job.parent }), 'post', {
      quyTrinh: null,
      loai: TODO,
      tieuDe: job.tenCongViec,
      ...performed(job),
    }),
  ),
);
/** What others have changed about a job since it was read stays. Gives it as it is stored. */
export const submitUpdateChildTodo = updates(
  'TODO_DETAIL_SUBMIT_UPDATE_CHILD',
  (job: T.TodoChildJob, known: readonly T.TodoChildJob[]) => {
    // Kept as a promise because it is used twice: as the source of the request body and as the
    // data of the reply. Both uses share one read and one merge.
    const merged = askTodo(job.parent).then(({ data }) => {
      // Child jobs are read through their parent, so job.parent must be the id of a saved to-do.
      // If the job is no longer in its checkList, the first known version stands in for the stored
      // one.
      const stored = formOf(data).checkList.find(({ id }) => id === job.id);
      return onNewest(writtenJob, job, known, stored ?? known[0]);
    });
    const address = fillUrl(Endpoints.CHECKLIST_UPDATE, { id: job.id });
    // The server's reply data is replaced by the merged job, so whoever receives it gets the
    // colleagues' changes too.
    return request(address, 'put', merged.then(writtenJob)).then(async reply => ({
      ...reply,
      data: await merged,
    }));
  },
  { keyOf: ({ id }) => id },
);

export const getComments = (id: number, page: number) =>
  responseAs({ results: [T.comment] }, request(fillUrl(Endpoints.TODO_COMMENTS, { id }), 'get', { page }));
export const addComment = (id: number, message: string, file?: PickedFile) =>
  responseAs(
    { id: 0, fileUrl: maybe('') },
    request(
      fillUrl(Endpoints.TODO_COMMENT_ADD, { id }),
      'post',
      formBody([
        ['message', message],
        ['file', file],
        ['mimeType', file?.type],
      ]),
    ),
  );
export const deleteComment = (id: number) =>
  request(fillUrl(Endpoints.TODO_COMMENT_DELETE, { id }), 'delete');

/**
 * All chosen files go in one request, repeated under the same field name. Images and other files
 * take the same path and differ only in the action name.
 */
const upload = (name: string) =>
  sends(name, (id: number, files: PickedFile[]) =>
    responseAs(
      [T.todoFile],
      request(fillUrl(Endpoints.TODO_FILE_ADD, { id }), 'post', formBody(files.map(file => ['files', file]))),
    ),
  );
export const uploadImages = upload('TODO_DETAIL_UPLOAD_IMAGES');
export const uploadFiles = upload('TODO_DETAIL_UPLOAD_FILES');
export const deleteFile = deletes('TODO_DETAIL_DELETE_FILE', (id: number) =>
  request<unknown>(fillUrl(Endpoints.TODO_FILE_DELETE, { id }), 'delete'),
);
