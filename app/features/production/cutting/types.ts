import { maybe } from '@/services/response/responseAs';

/** Samples of the records in the cutting room's responses: they define the types and the defaults. */

export const PREFIX = 'app/features/cutting/';

/** Branch with the field names of the cutting room; elsewhere they are `maCN` and `tenCN`. */
export const branchItem = { maChiNhanh: '', tenChiNhanh: '' };
export type BranchItem = typeof branchItem;

/** A plan for one marker on one day and table. */
export const keHoachCatItem = {
  id_GhepCo_KeHoach: 0,
  id_SoDo: 0,
  dauBan: '',
  /** Day as a date or a timestamp; `ngay` has the format "DD/MM/YYYY". */
  ngayKeHoach: '' as string | number,
  ngay: '',
  soLaKeHoach: 0,
  soLaKeHoach_Ngay: 0,
  ngayTrai: maybe(''),
  soLa_DaCat: 0,
  maChiNhanh: '',
  tenChiNhanh: '',
  maHang: '',
  lanCat: 0,
  chieuDaiSoDo_Met: 0,
  dinhMucVai_Met: 0,
  dinhMucVai_Y: 0,
  hieuSuat: 0,
  khoVai_CM: 0,
  soLuongSP: 0,
  maQuyCach_Gop: '',
  tenQuyCach_Gop: '',
  tenMau_VatTu: '',
  tenMau_SanPham: '',
  tenSoDo: '',
  trangThai: '',
  xacNhan: false,
  hinhAnhSoDo: maybe(''),
  hinhAnhLenhCat: maybe(''),
};
export type KeHoachCatItem = typeof keHoachCatItem;

/** A lay: fabric spread under one marker, ply upon ply. */
export const thuTuTraiItem = {
  idThuTuTrai: 0,
  thuTuTrai: 0,
  trangThai: 0,
  maHang: '',
  ngayTrai: '',
  ngayKeHoach: '',
  dauBan: '',
  id_NPL: 0,
  tenChungLoaiVatTu: '',
  tenChungLoaiVatTu_Goc: '',
  itemCode_VatTu: '',
  tenMau_VatTu: '',
  tenMau_SanPham: '',
  id_NhanSu_Trai: 0,
  maNS_NhanSu_Trai: '',
  ten_NhanSu_Trai: '',
  id_NhanSu_Cat: 0,
  maNS_NhanSu_Cat: '',
  ten_NhanSu_Cat: '',
  soCay: 0,
  soLa: 0,
  tong_SoYds: 0,
  tong_SoSP: 0,
};
export type ThuTuTraiItem = typeof thuTuTraiItem;

/** Roll with the data that its label stands for. */
export const cayVaiItem = {
  id_ItemDetail: 0,
  id_VatTu: 0,
  soCayVai: '',
  lot_No: '',
  po_No: '',
  item_No: '',
  roll_No: '',
  qrCode: '',
  khoVai: '',
  anhMau: '',
  tenChungLoaiVatTu: '',
  tenMau_VatTu: '',
  maHang: '',
  soLuong_Xuat_Yds: 0,
  soLuong_Xuat_Met: 0,
  soLuong_DaCat_Yds: 0,
  soLuong_DaCat_Met: 0,
};
export type CayVaiItem = typeof cayVaiItem;

/** A roll, or an end piece of one, as it was laid. */
export const cayVaiTraiItem = {
  idTienDoCat: 0,
  cayVai: '',
  cayVai_ID_VatTu: 0,
  cayVai_ID_ItemDetail: 0,
  cayVai_SoLot: '',
  cayVai_SoYds: 0,
  cayVai_SoMet: 0,
  cayVai_AnhMau: '',
  cayVai_Item_No: '',
  cayVai_QRCode: '',
  cayVai_PO_VatTu: '',
  cayVai_Roll_No: '',
  cayVai_KhoVai: '',
  soLaThucTe: 0,
  vatTu_CayCon: 0,
  vatTu_DauTam: 0,
  vatTu_ThieuTrongCay: 0,
  vatTu_Loi: 0,
  ghiChu: '',
  /** 3: approved. */
  trangThai: 0,
  ten_NhanSu_Cat: '',
};
export type CayVaiTraiItem = typeof cayVaiTraiItem;
