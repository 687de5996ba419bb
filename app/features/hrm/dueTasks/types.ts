import { maybe } from '@/services/response/responseAs';

/** What somebody has to finish today or tomorrow. */
export const dueTaskEntry = {
  maNS: '',
  hoTen: '',
  avatarUrl: maybe(''),
  phongBan: '',
  donVi: '',
  /** By item code, the `tieuDe`. */
  tasks: [{ tieuDe: '', data: [{ dateline: '', text: '' }] }],
};
export type DueTaskEntry = typeof dueTaskEntry;

/** A day in the making of an item; `time` is "DD/MM/YYYY". */
const dueEvent = { time: '', title: '', description: '' };
export type DueEvent = typeof dueEvent;

export const dueItemGroup = {
  maHang: '',
  chiNhanhSX: '',
  tenKhachHang: '',
  tenLoaiSanPham: '',
  ngayXuatHang: '',
  data: [dueEvent],
};
export type DueItemGroup = typeof dueItemGroup;
