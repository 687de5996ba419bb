import type { State, Tone } from '@/components/rows/StateChip';
import type { HrmChatMessage } from '@/features/hrm/types';
import { maybe } from '@/services/response/responseAs';

/** What somebody thinks, wants or complains about, and what the union has made of it. */
export const opinion = {
  id_Support: 0,
  thoiGian_YeuCau: '',
  /** Empty if the opinion is anonymous. */
  tenNguoi_YeuCau: '',
  tenChucVu: '',
  tenPhongBan: '',
  tenDonVi: '',
  noiDung_PhanAnh: '',
  nguyenNhan: '',
  giaiQuyet: '',
  ketQua: '',
  thoiGian_HoanThanh: maybe(''),
  trangThai: 0,
};
export type SupportCongDoanItem = typeof opinion;

/** In lists, the names of the handlers are a single text. */
export const listedOpinion = { ...opinion, nguoiGiaiQuyet: '' };
export type ListedOpinion = typeof listedOpinion;

export const handler = { maNS: '', hoTen: '', tenChucVu: '' };
export type NguoiGiaiQuyetItem = typeof handler;

/** An opinion as it is sent back, including fields that the app doesn't know. */
export type WholeOpinion = SupportCongDoanItem & { listNguoiGiaiQuyet: NguoiGiaiQuyetItem[] };

export const unit = { donViID: 0, tenDonVi: '' };
export type DonViItem = typeof unit;

export const employee = { ...handler, phongBanID: 0 };

export const department = { phongBanID: 0, tenPhongBan: '', tenDonVi: '' };

/** What the union adds to an opinion. */
export const answers = [
  { field: 'nguyenNhan', title: 'Nguyên nhân' },
  { field: 'giaiQuyet', title: 'Giải quyết vấn đề' },
  { field: 'ketQua', title: 'Kết quả' },
] as const;
export type AnswerField = (typeof answers)[number]['field'];
export type AnswerTexts = Partial<Record<AnswerField, string>>;

const tones: Record<number, Tone> = { 0: 'draft', 1: 'waits', 2: 'done' };

export const listTrangThai = [
  { id_TrangThai: -1, tenTrangThai: 'Tất cả' },
  { id_TrangThai: 0, tenTrangThai: 'Đang lập' },
  { id_TrangThai: 1, tenTrangThai: 'Đang xử lý' },
  { id_TrangThai: 2, tenTrangThai: 'Hoàn thành' },
];

export const stateOf = ({ trangThai }: Pick<SupportCongDoanItem, 'trangThai'>): State => ({
  name: listTrangThai.find(({ id_TrangThai }) => id_TrangThai === trangThai)?.tenTrangThai,
  tone: tones[trangThai] ?? 'draft',
});

export interface OpinionQuery {
  nam: number;
  /** 0 for all. */
  donViID: number;
  trangThai: number;
  search: string;
}

/** What an officer files for somebody else. */
export interface NewOpinion extends Record<AnswerField, string> {
  phongBanID?: number;
  /** Personnel code of the worker; missing if the opinion is anonymous. */
  maNS?: string;
  noiDung_PhanAnh: string;
  listNguoiGiaiQuyet: NguoiGiaiQuyetItem[];
  /** The chat messages it sums up. */
  messages: HrmChatMessage['id'][];
}

export interface EmployeeFeedback {
  /** ID of the unit, as text from the scanned code. */
  donViID: string;
  noiDung: string;
  /** Empty if the opinion is anonymous. */
  nguoiGui: string;
}
