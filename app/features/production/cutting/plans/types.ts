import { maybe } from '@/store/told';

/** An item that is being made at a branch. */
export const cutOrderItem = {
  maChiNhanh: '',
  tenChiNhanh: '',
  maHang: '',
  buyDate: '',
  tenKhachHang: '',
  ngayXuatHang_KeHoach: maybe(''),
  ngayVaoChuyen: maybe(''),
  ngayKetThucSX: maybe(''),
  soLuong_KeHoach: 0,
  so_SoDo: 0,
  so_LanCat: 0,
};
export type CutOrderItem = typeof cutOrderItem;

/** Which sizes of an item are cut together. */
export const ghepCoItem = { id_GhepCo_KeHoach: 0, lanCat: 0 };
export type GhepCoItem = typeof ghepCoItem;

export const soDoItem = {
  id_SoDo: 0,
  tenSoDo: '',
  chieuDaiSoDo_Met: 0,
  dinhMucVai_Met: 0,
  dinhMucVai_Y: 0,
  hieuSuat: 0,
  khoVai_CM: 0,
  maQuyCach_VatTu: '',
  tenChungLoaiVatTu: '',
  soLuongSP: 0,
  tenMau_VatTu: '',
};
export type SoDoItem = typeof soDoItem;

export const planPictures = { hinhAnhSoDo: maybe(''), hinhAnhLenhCat: maybe('') };
export type PlanPictures = typeof planPictures;
