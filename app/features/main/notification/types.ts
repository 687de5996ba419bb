export const PREFIX = 'app/features/notification/';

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
