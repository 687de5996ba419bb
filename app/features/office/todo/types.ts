import type { NhanSuItem } from '@/components/people/PersonRow';

export const PREFIX = 'app/features/todo/';

/** A person a to-do is given to or by. */
export type TodoAssignee = NhanSuItem & { userID: number; maChucVu?: string; avatarUrl?: string | null };

/** A part of a to-do. Moments that come from the server are epoch milliseconds. */
export interface TodoChildJob {
  /** 0 until the server has stored it. */
  id: number;
  parent: number;
  /** The phone's own number of a job that has no id yet. */
  tempId?: number;
  tieuDe?: string;
  /** The title as it is edited and sent. */
  tenCongViec: string;
  nguoiThucHien: TodoAssignee[];
  thoiGianBatDau: number;
  thoiGianKetThuc: number;
  thoiGianLam1Ngay: number;
  tinhTrang: number;
  hoanThanh: boolean;
  thoiGianHoanThanh?: number | null;
}

export interface TodoFile {
  id: number;
  /** Who has uploaded it: nobody else may delete it. */
  userID: number;
  tenTaiLieu: string;
  urlTaiLieu: string;
  type?: string | null;
}

/** A job that one employee has given to another. Lists carry the first fields, its details the others too. */
export interface TodoItem {
  id: number;
  tenCongViec?: string | null;
  tieuDe?: string | null;
  thoiGianBatDau: number;
  thoiGianKetThuc: number;
  /** 1 being done, 2 paused, 3 done. */
  tinhTrang: number;
  hoanThanh: boolean;
  thoiGianHoanThanh?: number | null;
  userCreate?: Pick<TodoAssignee, 'hoTen'> | null;
  user?: Pick<TodoAssignee, 'hoTen' | 'tenChucVu'> | null;

  thoiGianLam1Ngay?: number;
  /** When the assigner has confirmed that it is done. */
  thoiGianXacNhan?: number | null;
  nguoiGiaoViec?: TodoAssignee;
  ngayGiaoViec?: number;
  nguoiThucHien?: TodoAssignee[];
  childs?: TodoChildJob[] | null;
  files?: TodoFile[] | null;
}

export interface TodoComment {
  id: number;
  id_lich: number;
  noiDung: string;
  thoiGian: number | null;
  user: { userID?: number; hoTen: string; avatarUrl?: string | null };
  fileName?: string | null;
  fileUrl?: string | null;
  fileType?: string | null;
}

export interface TodoFilter {
  /** "DD/MM/YYYY" */
  from: string;
  to: string;
  includeDone: boolean;
}
