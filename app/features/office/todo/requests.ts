import { Endpoints } from '@/config/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { TODO } from '../calendar/types';
import { formOf, fullTime, mergeTodo, type TodoForm } from './rules';
import { TodoDetailSlice } from './slice';
import * as T from './types';

const { reads, adds, deletes, sets } = requestsOf(T.PREFIX, TodoDetailSlice);

type ListQuery = T.TodoFilter & { page: number };
const listAt = (address: string) => (query: ListQuery) =>
  told({ results: [T.todoItem] }, request(address, 'get', query));

export const getAssigned = listAt(Endpoints.LIST_TODO_ASSIGNED);
export const getDelivered = listAt(Endpoints.LIST_TODO_DELIVERED);
export const getUsers = () =>
  told([{ ...T.assignee, tenChiNhanh: maybe('') }], request(Endpoints.USERS_GIAO_VIEC));
export const askTodo = (id: number) =>
  told(T.todoDetail, request(fillUrl(Endpoints.CALENDAR_DETAIL, { id })));
export const getTodoDetail = reads('TODO_DETAIL_GET_DETAILS', askTodo);

const idsOf = (people: T.TodoAssignee[]) => people.map(({ userID }) => userID);
const orNull = (time: Parameters<typeof fullTime>[0]) => fullTime(time) || null;

const common = (job: TodoForm | T.TodoChildJob) => ({
  thoiGianBatDau: orNull(job.thoiGianBatDau),
  thoiGianKetThuc: orNull(job.thoiGianKetThuc),
  thoiGianLam1Ngay: job.thoiGianLam1Ngay,
  tinhTrang: job.tinhTrang,
  hoanThanh: job.hoanThanh,
});
const performed = (job: TodoForm | T.TodoChildJob) => ({
  ...common(job),
  thoiGianHoanThanh: orNull(job.thoiGianHoanThanh),
  nguoiThucHien: idsOf(job.nguoiThucHien),
});

const deletionOf = (id: number) => fillUrl(Endpoints.DELETE_CALENDAR, { id });
const todoAt = (id: number) => fillUrl(Endpoints.UPDATE_CALENDAR, { id });
const todoToSend = (todo: TodoForm) => ({
  tenCongViec: todo.tenViec,
  ...performed(todo),
  thoiGianXacNhan: orNull(todo.thoiGianXacNhan),
});
export const update = (todo: TodoForm) => request(todoAt(todo.id), 'put', todoToSend(todo));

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
  told({ id: 0, subs: [0] }, request(Endpoints.CREATE_CALENDAR, 'post', newTodoToSend(todo)));

export const remove = (id: number) => request(deletionOf(id), 'delete');

export const acceptDone = (id: number, time: Parameters<typeof fullTime>[0]) =>
  request(fillUrl(Endpoints.CALENDAR_ACCEPT_DONE, { id }), 'put', { thoiGianXacNhan: fullTime(time) });

const jobAt = (id: number) => fillUrl(Endpoints.CHECKLIST_UPDATE, { id });
const jobToSend = (job: T.TodoChildJob) => ({
  id: job.id,
  parent: job.parent,
  tenCongViec: job.tenCongViec,
  ...performed(job),
});
export const submitCreateChildTodo = adds('TODO_DETAIL_SUBMIT_CREATE_CHILD', (job: T.TodoChildJob) =>
  told(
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
export const submitUpdateChildTodo = sets(
  'TODO_DETAIL_SUBMIT_UPDATE_CHILD',
  (job: T.TodoChildJob, asked: T.TodoChildJob) => {
    const merged = askTodo(job.parent).then(({ data }) => {
      const stored = formOf(data).checkList.find(({ id }) => id === job.id);
      return mergeTodo(job, asked, stored ?? asked);
    });
    return request(jobAt(job.id), 'put', merged.then(jobToSend)).then(async reply => ({
      ...reply,
      data: await merged,
    }));
  },
  { per: ({ id }) => id },
);

export const getComments = (id: number, page: number) =>
  told({ results: [T.comment] }, request(fillUrl(Endpoints.TODO_COMMENTS, { id }), 'get', { page }));
export const addComment = (id: number, message: string, file?: PickedFile) =>
  told(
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

const upload = (name: string) =>
  adds(name, (id: number, files: PickedFile[]) =>
    told(
      [T.todoFile],
      request(fillUrl(Endpoints.TODO_FILE_ADD, { id }), 'post', formBody(files.map(file => ['files', file]))),
    ),
  );
export const uploadImages = upload('TODO_DETAIL_UPLOAD_IMAGES');
export const uploadFiles = upload('TODO_DETAIL_UPLOAD_FILES');
export const deleteFile = deletes(
  'TODO_DETAIL_DELETE_FILE',
  (id: number) => request<unknown>(fillUrl(Endpoints.TODO_FILE_DELETE, { id }), 'delete'),
  { per: id => id },
);
