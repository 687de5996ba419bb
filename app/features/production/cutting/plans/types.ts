import { maybe } from '@/services/response/responseAs';

/** Sizes of an item that are cut together. */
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

/** How an item is cut at a branch, and what is ordered of it. */
export const cutOrder = {
  listGhepCo: [ghepCoItem],
  listSoDo: [soDoItem],
  buyDate: '',
  tenKhachHang: '',
  ngayXuatHang_KeHoach: maybe(''),
  ngayVaoChuyen: maybe(''),
  ngayKetThucSX: maybe(''),
  soLuong_KeHoach: maybe(0),
};
export type CutOrder = typeof cutOrder;

export const planPictures = { hinhAnhSoDo: maybe(''), hinhAnhLenhCat: maybe('') };
export type PlanPictures = typeof planPictures;
