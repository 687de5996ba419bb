import type { askTodo } from '@/features/office/todo/requests';

import type { ReplyTo } from '../../area';
import type { Person } from '../../company';
import { moment } from '../../demo';
import { Refusal } from '../../http';
import { part } from '../../records';
import type { CalendarRow, calendarRows } from '../calendar/rows';

type Rows = ReturnType<typeof calendarRows>;

const optional = (text: unknown) => (text ? moment(text) : null);

/** Reads the fields of a to-do or subtask. The title is sent as `tieuDe` or as `tenCongViec`. */
export function todoFields(body: any) {
  const people = body.nguoiThucHien ?? body.thucHien;
  const tieuDe = String(body.tieuDe ?? body.tenCongViec ?? '').trim();
  if (!tieuDe) throw new Refusal(400, 'TODO_01', 'Chưa nhập tên công việc');
  return {
    tieuDe,
    thoiGianBatDau: moment(body.thoiGianBatDau),
    thoiGianKetThuc: moment(body.thoiGianKetThuc),
    thoiGianLam1Ngay: body.thoiGianLam1Ngay,
    tinhTrang: body.tinhTrang,
    hoanThanh: Boolean(body.hoanThanh),
    ...('thoiGianHoanThanh' in body && { thoiGianHoanThanh: optional(body.thoiGianHoanThanh) }),
    ...('thoiGianXacNhan' in body && { thoiGianXacNhan: optional(body.thoiGianXacNhan) }),
    nguoiThucHien: (people ?? []).filter((userID: number | null) => userID !== null) as number[],
  } satisfies Partial<CalendarRow>;
}

/** Returns the row if the user may change it: by default its creator and the people it is assigned to may. */
export function mayChange(row: CalendarRow, user: Person, allowed = [row.nguoiTao, ...row.nguoiThucHien]) {
  if (!allowed.includes(user.userID))
    throw new Refusal(403, 'TODO_403', 'Bạn không được thay đổi công việc này');
  return row;
}

export const assigneeOf = (person: Person) =>
  part(person, 'userID', 'maNS', 'hoTen', 'tenChucVu', 'avatarUrl');

/** Returns a to-do with its subtasks, files and people. */
export function todoOf(
  { all }: Rows,
  row: CalendarRow,
  byId: (userID: number) => Person,
): ReplyTo<typeof askTodo> {
  const fieldsOf = (one: CalendarRow) => ({
    id: one.id,
    tieuDe: one.tieuDe,
    tinhTrang: one.tinhTrang ?? 1,
    hoanThanh: Boolean(one.hoanThanh),
    thoiGianBatDau: one.thoiGianBatDau,
    thoiGianKetThuc: one.thoiGianKetThuc,
    thoiGianLam1Ngay: one.thoiGianLam1Ngay ?? 480,
    thoiGianHoanThanh: one.thoiGianHoanThanh,
    nguoiThucHien: one.nguoiThucHien.map(byId).map(assigneeOf),
  });
  return {
    ...fieldsOf(row),
    thoiGianXacNhan: row.thoiGianXacNhan,
    nguoiGiaoViec: assigneeOf(byId(row.nguoiTao)),
    ngayGiaoViec: row.thoiGianBatDau,
    childs: all.filter(({ parent }) => parent === row.id).map(job => ({ ...fieldsOf(job), parent: row.id })),
    files: row.files ?? [],
  };
}

export function addTodo(rows: Rows, body: any, user: Person, parent = 0): number {
  const row: CalendarRow = {
    id: rows.newId(),
    parent,
    loai: 1,
    nguoiTao: user.userID,
    xacNhan: {},
    images: [],
    ...todoFields(body),
  };
  rows.all.push(row);
  return row.id;
}

/** Saves a to-do with its subtasks, and returns their IDs in the same order. */
export function createTodo(rows: Rows, body: any, user: Person) {
  const id = addTodo(rows, body, user);
  return { id, subs: (body.checkList ?? []).map((job: any) => addTodo(rows, job, user, id)) as number[] };
}
