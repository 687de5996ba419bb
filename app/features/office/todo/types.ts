import type { NhanSuItem } from '@/components/people/PersonRow';
import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/todo/';

/** A person a to-do is given to or by. */
export type TodoAssignee = NhanSuItem & { userID: number; maChucVu?: string };
export const assignee = { userID: 0, maNS: '', hoTen: '', tenChucVu: maybe(''), avatarUrl: maybe('') };

/** In epoch milliseconds. */
const moment = maybe(0);

/** A job that one employee has given to another, as lists tell of it. */
export const todoItem = {
  id: 0,
  tenCongViec: '',
  thoiGianBatDau: moment,
  thoiGianKetThuc: moment,
  /** 1 being done, 2 paused, 3 done. */
  tinhTrang: 0,
  hoanThanh: false,
  thoiGianHoanThanh: moment,
  userCreate: maybe({ hoTen: '' }),
  user: maybe({ hoTen: '', tenChucVu: '' }),
};
export type TodoItem = typeof todoItem;

/** A part of a to-do. */
export const childJob = {
  id: 0,
  parent: 0,
  tieuDe: '',
  nguoiThucHien: [assignee as TodoAssignee],
  thoiGianBatDau: moment,
  thoiGianKetThuc: moment,
  thoiGianLam1Ngay: 0,
  tinhTrang: 0,
  hoanThanh: false,
  thoiGianHoanThanh: moment,
};
/** A child job in the form, where the title has another name. The ID is 0 until it is saved. */
export type TodoChildJob = Omit<typeof childJob, 'tieuDe'> & {
  tenCongViec: string;
  /** The phone's own number of a job that has no id yet. */
  tempId?: number;
};

export const todoFile = {
  id: 0,
  /** Who has uploaded it: nobody else may delete it. */
  userID: 0,
  tenTaiLieu: '',
  urlTaiLieu: '',
  type: maybe(''),
};
export type TodoFile = typeof todoFile;

export const todoDetail = {
  id: 0,
  tieuDe: '',
  thoiGianBatDau: moment,
  thoiGianKetThuc: moment,
  thoiGianLam1Ngay: maybe(0),
  tinhTrang: 0,
  hoanThanh: false,
  thoiGianHoanThanh: moment,
  /** When the assigner has confirmed that it is done. */
  thoiGianXacNhan: moment,
  nguoiGiaoViec: maybe(assignee as TodoAssignee),
  ngayGiaoViec: moment,
  nguoiThucHien: [assignee as TodoAssignee],
  childs: [childJob],
  files: [todoFile],
};
export type TodoDetail = typeof todoDetail;

export const comment = {
  id: 0,
  id_lich: 0,
  noiDung: '',
  thoiGian: moment,
  user: { userID: maybe(0), hoTen: '' },
  fileName: maybe(''),
  fileUrl: maybe(''),
  fileType: maybe(''),
};
export type TodoComment = typeof comment;

export interface TodoFilter {
  /** "DD/MM/YYYY" */
  from: string;
  to: string;
  includeDone: boolean;
}
