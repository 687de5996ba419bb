import type { Said } from '@/components/threads/lost';
import type { UserRecord } from '@/features/account/auth/types';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import type { TodoAssignee, TodoChildJob, TodoComment, TodoDetail, TodoFile } from './types';

export const DOING = 1;
export const PAUSED = 2;
export const DONE = 3;

interface Times {
  hoanThanh: boolean;
  thoiGianHoanThanh?: Day | number | null;
  thoiGianKetThuc?: Day | number;
}

/** Done too late, or not done though its end has passed. */
export const isOverdue = ({ hoanThanh, thoiGianHoanThanh, thoiGianKetThuc }: Times, now = Date.now()) =>
  dayjs(hoanThanh && thoiGianHoanThanh ? thoiGianHoanThanh : now).isAfter(thoiGianKetThuc);

/** What is edited of a to-do. */
export interface TodoForm {
  /** 0 while it has not been saved. */
  id: number;
  tenViec: string;
  nguoiGiaoViec?: TodoAssignee;
  nguoiThucHien: TodoAssignee[];
  ngayGiaoViec: Day;
  thoiGianBatDau: Day;
  thoiGianKetThuc: Day;
  thoiGianLam1Ngay: number;
  tinhTrang: number;
  hoanThanh: boolean;
  thoiGianHoanThanh?: Day;
  thoiGianXacNhan?: Day;
  checkList: TodoChildJob[];
  files: TodoFile[];
}

export const assigneeOf = (user: UserRecord): TodoAssignee => ({
  userID: user.userID ?? 0,
  maNS: user.maNS ?? '',
  hoTen: `${user.hoDem ?? ''} ${user.ten ?? ''}`.trim(),
  avatarUrl: user.avatarUrl,
  tenChucVu: user.tenChucVu,
  maChucVu: user.maChucVu,
});

/** A message in the form needed to find out whether the user's own message was saved. */
export const saidTo =
  (userID: number | undefined) =>
  ({ id, user, noiDung }: TodoComment): Said => ({
    id,
    text: user.userID === userID ? noiDung : undefined,
  });

export const newTodo = (user: UserRecord, now = dayjs()): TodoForm => ({
  id: 0,
  tenViec: '',
  nguoiGiaoViec: assigneeOf(user),
  nguoiThucHien: [assigneeOf(user)],
  ngayGiaoViec: now,
  thoiGianBatDau: now,
  thoiGianKetThuc: now.add(1, 'day'),
  thoiGianLam1Ngay: 480,
  tinhTrang: DOING,
  hoanThanh: false,
  checkList: [],
  files: [],
});

const moment = (time?: number) => (time ? dayjs(time) : undefined);
/** A time that the response omits becomes an invalid date, not the current time. */
export const given = (time?: number) => dayjs(time ?? null);

export const formOf = (item: TodoDetail): TodoForm => ({
  id: item.id,
  tenViec: item.tieuDe,
  nguoiGiaoViec: item.nguoiGiaoViec,
  nguoiThucHien: item.nguoiThucHien,
  ngayGiaoViec: given(item.ngayGiaoViec),
  thoiGianBatDau: given(item.thoiGianBatDau),
  thoiGianKetThuc: given(item.thoiGianKetThuc),
  thoiGianLam1Ngay: item.thoiGianLam1Ngay ?? 480,
  tinhTrang: item.tinhTrang,
  hoanThanh: item.hoanThanh,
  thoiGianHoanThanh: moment(item.thoiGianHoanThanh),
  thoiGianXacNhan: moment(item.thoiGianXacNhan),
  checkList: item.childs.map(job => ({ ...job, tenCongViec: job.tieuDe })),
  files: item.files,
});

/** What lists tell of it. */
export const listed = (todo: TodoForm) => ({
  tenCongViec: todo.tenViec,
  thoiGianBatDau: todo.thoiGianBatDau.valueOf(),
  thoiGianKetThuc: todo.thoiGianKetThuc.valueOf(),
  tinhTrang: todo.tinhTrang,
  hoanThanh: todo.hoanThanh,
  thoiGianHoanThanh: todo.thoiGianHoanThanh?.valueOf(),
});

/** A start at or after the end moves the end to a day later. */
export const startedAt = ({ thoiGianKetThuc }: TodoForm, start: Day): Partial<TodoForm> => ({
  thoiGianBatDau: start,
  ...(!thoiGianKetThuc.isAfter(start) && { thoiGianKetThuc: start.add(1, 'day') }),
});

export const inState = (tinhTrang: number, now = dayjs()): Partial<TodoForm> => ({
  tinhTrang,
  hoanThanh: tinhTrang === DONE,
  thoiGianHoanThanh: tinhTrang === DONE ? now : undefined,
});

export const validateTodo = ({
  tenViec,
  thoiGianBatDau,
  thoiGianKetThuc,
}: Pick<TodoForm, 'tenViec' | 'thoiGianBatDau' | 'thoiGianKetThuc'>) =>
  collectErrors({
    title: [!tenViec.trim(), 'Chưa nhập tên công việc'],
    end: [!thoiGianKetThuc.isAfter(thoiGianBatDau), 'Thời gian kết thúc phải sau thời gian bắt đầu'],
  });

/** What the back end has stored at the first save; from then on jobs are stored one by one. */
export const withIds = ({ checkList }: TodoForm, { id, subs }: { id: number; subs: number[] }) => ({
  id,
  checkList: checkList.map((job, index) => ({ ...job, id: subs[index] ?? 0, parent: id })),
});

export const namesOf = (people: TodoAssignee[]) => people.map(({ hoTen }) => hoTen).join(', ') || 'N/A';

export const isSameJob = (a: TodoChildJob, b: TodoChildJob) =>
  a.id === b.id && (a.id > 0 || a.tempId === b.tempId);

/** A job takes the place of what it was; a new one stands last. */
export const withJob = (jobs: TodoChildJob[], job: TodoChildJob) =>
  jobs.some(held => isSameJob(held, job))
    ? jobs.map(held => (isSameJob(held, job) ? job : held))
    : [...jobs, job];
export const withoutJob = (jobs: TodoChildJob[], job: TodoChildJob) =>
  jobs.filter(held => !isSameJob(held, job));

export const newJob = (todo: TodoForm): TodoChildJob => ({
  id: 0,
  parent: todo.id,
  tempId: Date.now(),
  tenCongViec: '',
  nguoiThucHien: todo.nguoiThucHien,
  thoiGianBatDau: todo.thoiGianBatDau.valueOf(),
  thoiGianKetThuc: todo.thoiGianKetThuc.valueOf(),
  thoiGianLam1Ngay: 30,
  tinhTrang: DOING,
  hoanThanh: false,
  thoiGianHoanThanh: undefined,
});

export const shortTime = (time: Day | number | null | undefined) => formatDate(time, 'DD/MM HH:mm');
export const fullTime = (time: Day | number | null | undefined) => formatDate(time, 'DD/MM/YYYY HH:mm');
