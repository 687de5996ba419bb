import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/notification/';

export const notificationItem = {
  notification_id: 0,
  daDoc: false,
  /** "DD/MM/YYYY HH:mm" */
  thoiGianTao: '',
  hinhAnh: '',
  tenNhom: '',
  noiDung: '',
  /** The kind of event, which decides where it leads. */
  phanLoai: '',
  /** Ids and texts of the record concerned. */
  duLieu: maybe({} as Record<string, any>),
  nhomChucNang_ID: maybe(0),
};
export type NotificationItem = typeof notificationItem;
