import { maybe } from '@/services/response/responseAs';
import type { Photo } from '@/utils/photos';

export const food = { idThucPham: 0, tenThucPham: '' };
export type Food = typeof food;

/** What can be chosen. */
export const foodStart = { units: [{ donViID: 0, tenTat: '' }], foods: [food] };

/** Meals of a day, with the back end's IDs. */
export const meals = [
  { id: 1, name: 'Ca sáng' },
  { id: 2, name: 'Ca trưa' },
  { id: 3, name: 'Ca chiều' },
  { id: 4, name: 'Ca đêm' },
];

/** Which meal is checked. */
export interface Meal {
  donViID: number;
  /** DD/MM/YYYY. */
  ngay: string;
  caAn: number;
}

const image = { idFile: 0, idThucPham: 0, tenFile: '' };
export type FoodImage = typeof image;

export const storedImage = { idFile: 0, tenFile: '' };
export type StoredImage = typeof storedImage;

export const checkedFood = {
  ...food,
  /** ID of the saved line; 0 for a new one. */
  idChiTiet: 0,
  soLuong: '',
  nguonGoc: '',
  nhaCungCap: '',
  /** DD/MM/YYYY HH:mm. */
  buocMot_NgayNhap: '',
  buocMot_GiayKiemDich: false,
  tinhTrangCamQuan: '',
  dat: maybe(false),
  soLuong_KhongDat: '',
  dieuKienBaoQuan: '',
  boSung: '',
};
export type CheckedFood = typeof checkedFood;

/** One of the three checks of a meal. */
export const foodCheck = {
  idKiemTra: maybe(0),
  /** DD/MM/YYYY HH:mm:ss. */
  ngayKiemTra: '',
  foods: [checkedFood],
  images: [image],
};

export const sampledFood = {
  ...food,
  soLuong: '',
  nguyenLieu: '',
  dungCu: '',
  /** DD/MM/YYYY HH:mm. */
  thoiGianLayMau: '',
  thoiGianHuyMau: '',
  maNS_ID_LayMau: 0,
  maNS_ID_HuyMau: 0,
  tinhTrangCamQuan: '',
  tinhTrangNiem: '',
};
export type SampledFood = typeof sampledFood;

/** The samples kept of a meal. */
export const foodSample = { idLuuMau: maybe(0), ngay: '', items: [sampledFood], images: [image] };

/** A food as it is filled in. Each stands once in a check, so its photos are those of the food. */
export type Line<F> = F & {
  key: string;
  /** ID of the food that the line was saved with; missing for a new line. */
  known?: number;
  edited: boolean;
  savedImages: Photo[];
  localImages: Photo[];
};

/** A check or samples as they are filled in. */
export interface Sheet<F> {
  /** Missing until it was first saved. */
  id: number | undefined;
  /** Missing until the first save, too. */
  ngay: string | undefined;
  lines: Line<F>[];
}

/** Response to a save: the saved photos by `index`, and the lines created. */
export interface Taken {
  id: number;
  ngay: string;
  images: { index: number; idFile: number; url: string }[];
  foods?: { idChiTiet: number; idThucPham: number }[];
}
