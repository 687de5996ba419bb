import { maybe } from '@/services/response/responseAs';

const head = {
  id_Ytuong: 0,
  tieude: '',
  noidung: '',
  hoTen: '',
  tenDonVi: '',
  created_at: maybe(''),
  updated_at: maybe(''),
  /** The idea has been graded: it can't be changed any more. */
  isRate: false,
};

const item = {
  ...head,
  /** The personnel code of the author. */
  nguoiTao: '',
  /** A picture of it. */
  url: '',
  /** Approved. */
  rate: false,
};
export type IdeaItem = typeof item;
export const ideaPage = { results: [item] };

const goldItem = {
  id_YTuong: 0,
  tieuDe: '',
  nguoiTao: '',
  hoTen: '',
  tenPhongBan: '',
  tenDonVi: '',
  diemTong: 0,
  created_at: maybe(''),
};
export type BangVangItem = typeof goldItem;
export const goldList = { results: [goldItem] };

/** Whether a picture or video shows how things are with the idea, or how they were before. */
export const SAU_YTUONG = 'SAU_YTUONG';
export const TRUOC_YTUONG = 'TRUOC_YTUONG';
export type MediaGroup = typeof SAU_YTUONG | typeof TRUOC_YTUONG;

const file = { url: '', fileType: '', statusUpload: '' };
export type IdeaFileRecord = typeof file;

const record = { ...head, avatarUrl: '', diem: 0 };
export type IdeaRecord = typeof record;

/** The idea comes as a list of one. */
const detail = { idea: [record], files: [file] };
export type IdeaDetailRecord = typeof detail;
export const ideaDetail = { results: detail };

const category = { id_ytuong_ngach: 0, tenNgach: '' };
export type Category = typeof category;
export const categories = { results: [category] };

export const rating = {
  idYTuong: 0,
  /** 20 for each star. */
  diem: 0,
  idNgach: 0,
  /** The category's name, or the one typed for another one. */
  chiTietNgachYTuong: '',
  nhanXet: '',
};
export type Rating = typeof rating;
export const rated = { results: { danhGia: { diem: 0 } } };

export interface Registration {
  idYTuong: number;
  nguoiTao?: string;
  nguoiDangKy: string;
}

/** Code in a successful response that says the user has already registered for this idea. */
export const REGISTERED = 'IDEA_10';
export const registered = { results: { code: '' } };

const scoreRow = {
  /** Missing where the points come from something else. */
  id_ytuong_dangkysudung: maybe(0),
  diemDK: 0,
  hoTen: '',
  nguoiDK: '',
  tenPhongBan: '',
  tenDonVi: '',
};
export type DiemDangKyItem = typeof scoreRow;
export const scorePage = { results: { danhsach: [scoreRow], diem: 0, diemDK: 0, tongDiem: 0 } };
