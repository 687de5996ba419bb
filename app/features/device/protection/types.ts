import { maybe } from '@/store/told';

const where = { tenDonVi: '', ten_KhuVuc: '' };

/** A piece of equipment as codes find it. */
export const found = {
  id_ThietBi: 0,
  tenThietBi: '',
  ...where,
  /** In use, and its last check passed. */
  tinhTrangSuDung: false,
  ketQuaKT: false,
};
export type LaborProtectionItem = typeof found;

export const equipment = {
  thietBi: {
    id_ThietBi: 0,
    ...where,
    id_LoaiThietBi: 0,
    donViID: 0,
    id_KhuVuc: 0,
    /** The number of its position. */
    viTri: 0,
  },
  listKiemTra: [{ ngayKiemTra: '', ketQuaKT: maybe(false), ghiChu: '' }],
};
export type EquipmentSheet = typeof equipment;
export type Equipment = EquipmentSheet['thietBi'];

/** What it is called, and whether it is in use, is told by the look-up alone. */
export type NamedEquipment = Pick<LaborProtectionItem, 'id_ThietBi'> &
  Partial<Pick<LaborProtectionItem, 'tenThietBi' | 'tinhTrangSuDung'>>;
export type PeriodicCheck = EquipmentSheet['listKiemTra'][number];

/** A line of a periodic check. The back end can tell more of it, and gets that back unchanged. */
export const checkLine = { noiDung: '', datKo: false, ghiChu: '' };
export type LaborProtectionCheckLine = typeof checkLine;

export const places = {
  listDonVi: [{ donViID: 0, tenDonVi: '' }],
  listKhuVuc: [{ id_KhuVuc: 0, ten_KhuVuc: '' }],
  listViTri: [{ id_ViTri: 0, tenViTri: '' }],
};
type Places = typeof places;
export type Unit = Places['listDonVi'][number];
export type Area = Places['listKhuVuc'][number];
export type Position = Places['listViTri'][number];

/** What the law has registered and inspected by date, such as a boiler. */
export const regulated = {
  TenChiNhanh: '',
  TenViTri: '',
  TenTaiSan: '',
  NamSanXuat: maybe(''),
  NgayHetHan: maybe(''),
  NgayDangKiem: maybe(''),
  TenNhomTS: maybe(''),
  SoCheTao: maybe(''),
  NhanSuVanHanh: maybe(''),
  BangCap: maybe(''),
  GhiChu: maybe(''),
  CanhBao: maybe(''),
};
export type RegulatedEquipmentItem = typeof regulated;
