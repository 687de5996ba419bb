import type { PagedList } from '@/store/pagedList';
import type { Numeric } from '@/utils/numbers';
import type { Section } from '@/utils/sectionsBy';

export const PREFIX = 'app/features/admin/';

/** A reader's comment on a news item that waits for approval. */
export interface PendingComment {
  id: number;
  hoTen: string;
  avatarUrl?: string | null;
  createTime: string;
  noiDung: string;
  tinTucTieuDe?: string | null;
}

export interface PendingComments extends PagedList<PendingComment> {
  /** How many comments the back end puts on a page. */
  pageSize: number;
  /** `results` by news item. */
  prepareData: Section<PendingComment>[];
}

export interface EmployeeSuggestion {
  maNS: string;
  hoTen: string;
  soCMT: string;
}

export interface DonViItem {
  maDonVi: string;
  tenDonVi: string;
}

/** A month's pay of an employee in short. */
export interface AdminSalaryItem {
  maNS_ID: number;
  maNS: string;
  hoTen: string;
  tenPhongban: string;
  luongCB: Numeric;
  tongThuNhap: Numeric;
  soTienConNhan: Numeric;
  trangThai?: number;
}

export interface Payslip {
  /** An HTML text. */
  detail: string;
}

export type ConfigValue = string | number | boolean;

/** A setting of the back end, which alone knows which there are. */
export interface ServerConfigItem {
  code: string;
  name: string;
  /** Of another kind than `ConfigValue` it is only shown. */
  value: unknown;
}
