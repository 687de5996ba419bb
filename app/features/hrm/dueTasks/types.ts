import type { Told } from '@/utils/common';

/** What somebody has to finish today or tomorrow. */
export interface DueTaskEntry {
  maNS: string;
  hoTen: string;
  avatarUrl?: string | null;
  phongBan?: string | null;
  donVi?: string | null;
  /** By item code, the `tieuDe`. */
  tasks: Told<{ tieuDe: string; data: Told<{ dateline?: string | null; text?: string | null }> }>;
}

/** A day in the making of an item. */
export interface DueEvent {
  /** "DD/MM/YYYY" */
  time: string;
  title: string;
  description?: string | null;
}

export interface DueItemGroup {
  maHang: string;
  chiNhanhSX?: string | null;
  tenKhachHang?: string | null;
  tenLoaiSanPham?: string | null;
  ngayXuatHang?: string | null;
  data: Told<DueEvent>;
}
