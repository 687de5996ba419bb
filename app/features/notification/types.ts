const PREFIX = 'app/features/notification/';

export const NOTIFICATION_REGISTER_ID = `${PREFIX}NOTIFICATION_REGISTER_ID`;
export const NOTIFICATION_DEREGISTER_ID = `${PREFIX}NOTIFICATION_DEREGISTER_ID`;
export const NOTIFICATION_UPDATE_BADGE = `${PREFIX}NOTIFICATION_UPDATE_BADGE`;
export const NOTIFICATION_GET_LIST_DATA = `${PREFIX}NOTIFICATION_GET_LIST_DATA`;
export const NOTIFICATION_SET_READ_ONE = `${PREFIX}NOTIFICATION_SET_READ_ONE`;
export const NOTIFICATION_SET_READ_ALL = `${PREFIX}NOTIFICATION_SET_READ_ALL`;

export interface NotificationItem {
  notification_id: number;
  daDoc: boolean;
  /** "DD/MM/YYYY HH:mm" */
  thoiGianTao: string;
  hinhAnh?: string | null;
  tenNhom?: string | null;
  noiDung: string;
  /** The kind of event, which decides where it leads. */
  phanLoai?: string | null;
  /** Ids and texts of the record concerned. */
  duLieu?: Record<string, any> | null;
  nhomChucNang_ID?: number;
}
