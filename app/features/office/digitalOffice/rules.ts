import { coerceTo, isRecord } from '@/services/response/responseAs';
import { asText } from '@/utils/common';
import type { Day } from '@/utils/dates';
import { firstError } from '@/utils/validation';

import {
  approver,
  type VPSActionRecord,
  type VPSApprover,
  type VPSButton,
  type VPSButtons,
  type VPSCatalogItem,
  type VPSDepartment,
  type VPSDepartmentItem,
  type VPSDocumentKey,
  type VPSFilterCatalogs,
  type VPSSearch,
  type VPSStaff,
  type waitingCounts,
} from './types';

const asRows = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : []);

const kinds = ['vanbanden', 'vanbandi', 'vanbannoibo', 'vanbanmau'];

/** What addresses call a kind of documents. */
export const kindPath = (ID_Nguon: number | string) => kinds[Number(ID_Nguon) - 1] ?? 'vanbanmau';

const pairs = (value: unknown, name = ''): string[] =>
  value !== null && typeof value === 'object'
    ? Object.entries(value).flatMap(([key, inner]) => pairs(inner, name ? `${name}[${key}]` : key))
    : value === undefined
      ? []
      : [`${encodeURIComponent(name)}=${encodeURIComponent(asText(value))}`];

/** As web forms send their fields; those of records within it get their place in brackets. */
export const formEncoded = (record: object) => pairs(record).join('&');

const isTop = ({ idCapCha }: VPSDepartmentItem) => idCapCha == null;

/** Builds the tree of departments. Departments whose parent is missing are left out. */
export function departmentTree(all: readonly VPSDepartmentItem[]): VPSDepartmentItem[] {
  const below = new Map<unknown, VPSDepartmentItem[]>();
  for (const department of all) {
    const { idCapCha } = department;
    below.set(idCapCha, [...(below.get(idCapCha) ?? []), department]);
  }
  const withChildren = (department: VPSDepartmentItem): VPSDepartmentItem => {
    const children = below.get(department.ID)?.map(withChildren);
    return children ? { ...department, children } : department;
  };
  return all.filter(isTop).map(withChildren);
}

const ALL = 'Tất cả';
const allOfCatalog: VPSCatalogItem = { ID: 0, TenDanhMuc: ALL, TenVietTat: ALL, ThuTu: 0 };
const allDepartments: VPSDepartmentItem = {
  ID: 0,
  TenBoPhan: ALL,
  TenVietTat: ALL,
  ThuTu: 0,
};

export const filterCatalogs = (
  departments: VPSDepartmentItem[],
  loaiVanBan: VPSCatalogItem[],
  nguonVanBan: VPSCatalogItem[],
): VPSFilterCatalogs => ({
  nguonVanBan: [allOfCatalog, ...nguonVanBan],
  loaiVanBan: [allOfCatalog, ...loaiVanBan],
  donViPhatHanh: [allDepartments, ...departmentTree(departments)],
});

export const waitingCount = (counts: typeof waitingCounts | undefined): number =>
  counts?.VanBanMau === undefined
    ? 0
    : counts.VanBanMau + counts.VanBanNoiBo + counts.VanBanDen + counts.VanBanDi;

/** Name of the screens with waiting and with decided documents. */
const PENDING_ROUTE = 'VanPhongSo_ChoDuyet';

/** Which of the slice's lists a search fills. */
export function listOf({ status_route, choDuyet }: Pick<VPSSearch, 'status_route' | 'choDuyet'>) {
  if (!status_route.includes(PENDING_ROUTE)) return 'data';
  return (choDuyet ?? true) ? 'dataChoDuyet' : 'data_DaDuyet';
}

/** As many as the badge has room for; none where nothing waits. */
export const waitingText = (count: number) => (count > 99 ? '99+' : count > 0 ? String(count) : undefined);

/** The fields of a chosen department that the digital office takes. */
export const asChosen = ({ ID, TenBoPhan, TenVietTat, ThuTu }: VPSDepartmentItem): VPSDepartment => ({
  ID,
  TenBoPhan,
  TenVietTat,
  ThuTu,
});

export interface TreeRow {
  department: VPSDepartmentItem;
  depth: number;
}

/** The departments in view, top down; those below a folded one aren't. */
export const treeRows = (
  departments: readonly VPSDepartmentItem[],
  folded: ReadonlySet<number>,
  depth = 0,
): TreeRow[] =>
  departments.flatMap(department => [
    { department, depth },
    ...(folded.has(department.ID) ? [] : treeRows(department.children ?? [], folded, depth + 1)),
  ]);

/** Names of the departments by ID. If several have the same name, each also names its parent department. */
export function departmentNames(departments: readonly VPSDepartmentItem[]): Map<number, string> {
  const all = treeRows(departments, new Set()).map(({ department }) => department);
  const names = all.map(({ TenBoPhan }) => TenBoPhan);
  const repeated = new Set(names.filter((name, index) => names.indexOf(name) !== index));
  const called = new Map(all.map(({ ID, TenBoPhan }) => [ID, TenBoPhan]));
  return new Map(
    all.map(({ ID, TenBoPhan, idCapCha = 0 }) => {
      const above = repeated.has(TenBoPhan) && called.get(idCapCha);
      return [ID, above ? `${TenBoPhan} · ${above}` : TenBoPhan];
    }),
  );
}

/** Request data for a button. The button's own fields override the user's input. */
export const actionRecord = (
  { ID_Nguon }: Pick<VPSDocumentKey, 'ID_Nguon'>,
  action: string,
  button: VPSButton,
  entered: object = {},
): VPSActionRecord => ({ ID_Nguon, action, ...entered, ...button });

/** The buttons that the digital office offers just now, in its order. */
export const activeButtons = (buttons: VPSButtons | undefined) =>
  Object.entries(buttons ?? {}).flatMap(([key, button]) =>
    button && Number(button.Active) === 1 ? [{ key, button }] : [],
  );

/** "Trần Thu Hà - qel000001 (Giám đốc)" */
export const staffText = ({ TenHienThi, TenDangNhap, ChucVu }: VPSStaff) =>
  [TenHienThi, TenDangNhap && ` - ${TenDangNhap}`, ChucVu && ` (${ChucVu})`].join('');

/** The highest first. */
export const staffInOrder = (staff: readonly VPSStaff[]) => [...staff].sort((a, b) => b.ThuTu - a.ThuTu);

/** Somebody who has neither an id nor a rank stands for nobody. */
export const isSomebody = ({ ID, ThuTu }: VPSStaff) => (ID ?? ThuTu) > 0;

export interface ForwardForm {
  donVi?: VPSDepartment;
  nhanVien?: VPSStaff;
  hanXuLy: Day;
  ghiChu: string;
}

export function validateForward({ donVi, nhanVien }: ForwardForm): string | undefined {
  return firstError([
    [!donVi || donVi.ID <= 0, 'Bạn chưa chọn bộ phận tiếp nhận'],
    [!nhanVien || !isSomebody(nhanVien), 'Bạn chưa chọn nhân viên xử lý'],
  ]);
}

export const forwardFields = ({ donVi, nhanVien, hanXuLy, ghiChu }: ForwardForm) => ({
  idBoPhanNhan: donVi?.ID,
  nhanVienXuLy: nhanVien?.TenDangNhap,
  hanXuLy: hanXuLy.format('YYYY-MM-DD'),
  ghiChu,
});

/** The lists of those who decide have names of their own, which differ: they are known by their rows. */
export const approversIn = (detail: object): VPSApprover[] =>
  Object.values(detail)
    .flatMap(asRows)
    .filter(row => 'NhanVienDuyet' in row)
    .map(row => coerceTo(approver, row));

/** URLs of attached files. The other fields vary, so the first URL in a record is used. */
export const addressesIn = (files: readonly unknown[]): string[] =>
  files.flatMap(file => {
    const address = [file, ...(isRecord(file) ? Object.values(file) : [])].find(
      value => typeof value === 'string' && /^https?:/i.test(value),
    );
    return (address as string | undefined) ?? [];
  });

export function fileNameOf(address: string) {
  const name = address
    .replace(/[?#].*$/s, '')
    .split('/')
    .at(-1)!;
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

export function verdictOf({
  ThoiGianDuyet,
  isDuyet,
}: Pick<VPSApprover, 'ThoiGianDuyet' | 'isDuyet'>): 'waits' | 'approved' | 'refused' {
  if (!ThoiGianDuyet) return 'waits';
  return isDuyet ? 'approved' : 'refused';
}
