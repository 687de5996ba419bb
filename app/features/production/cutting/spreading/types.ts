import { maybe } from '@/services/response/responseAs';

/** Original fabric. A marker's material can combine several of them. */
export const vatTuGocItem = {
  id_NPL: 0,
  tenChungLoaiVatTu: '',
  itemCode_VatTu: '',
  tenMau_VatTu: '',
  tenMau_SanPham: '',
};
export type VatTuGocItem = typeof vatTuGocItem;

/** End pieces of one lot that are left from earlier lays. */
export const dauTamItem = { soLot: '', dauTam_Yds: 0, dauTam_Met: 0 };
export type DauTamItem = typeof dauTamItem;

export const nhanSuItem = {
  maNS: '',
  maNS_ID: 0,
  hoTen: '',
  tenChucVu: maybe(''),
};
export type Worker = typeof nhanSuItem;

/** Which of a plan's two pictures: the marker or the cutting order. */
export type PictureKind = 'SoDo' | 'LenhCat';
