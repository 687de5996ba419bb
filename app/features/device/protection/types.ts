import { maybe } from '@/services/response/responseAs';

const where = { tenDonVi: '', ten_KhuVuc: '' };

/** Piece of equipment, as returned by the search for a code. */
export const found = {
  id_ThietBi: 0,
  tenThietBi: '',
  ...where,
  /** `tinhTrangSuDung`: it is in use; `ketQuaKT`: it has passed its last check. */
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
    /** Number of the position; 0 if it has none. */
    viTri: 0,
  },
  listKiemTra: [{ ngayKiemTra: '', ketQuaKT: maybe(false), ghiChu: '' }],
};
export type EquipmentSheet = typeof equipment;
export type Equipment = EquipmentSheet['thietBi'];

/** Only the search for a code returns the name, and whether the equipment is in use. */
export type NamedEquipment = Pick<LaborProtectionItem, 'id_ThietBi'> &
  Partial<Pick<LaborProtectionItem, 'tenThietBi' | 'tinhTrangSuDung'>>;
export type PeriodicCheck = EquipmentSheet['listKiemTra'][number];

/** Line of a periodic check. Further fields that the back end returns are sent back unchanged. */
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

/** Equipment that has to be registered and inspected by law, such as a boiler. */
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
