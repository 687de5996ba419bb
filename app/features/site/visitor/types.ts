import { maybe } from '@/services/response/responseAs';

/** One visit of a party. */
export const visit = {
  id_TheoDoi: 0,
  nguoiDaiDien: '',
  chucVu: '',
  tenDonVi: '',
  /** When the party is expected. */
  thoiGian: '',
  diaDiem: '',
  noiDung: '',
  soLuongKhach: '',
  bienSoXe: '',
  ten_KhuVuc: '',
  thoiGianVao: maybe(''),
  thoiGianRa: maybe(''),
  trangThai: 0,
};
export type CustomerInOutItem = typeof visit;
/** A visit as the back end returns it: it is sent back unchanged when the party leaves. */
export type VisitRecord = { [Field in keyof CustomerInOutItem]: CustomerInOutItem[Field] | null };

export const EXPECTED = 0;
export const INSIDE = 1;
export const GONE = 2;
export const LIST_STATUS = [
  { id: EXPECTED, name: 'Khách sắp đến' },
  { id: INSIDE, name: 'Đã đến cty' },
  { id: GONE, name: 'Rời công ty' },
];

export const invitation = {
  id_GiayMoi: 0,
  id_Khach: 0,
  nguoiDaiDien: '',
  chucVu: '',
  tenDonVi: '',
  thoiGian: '',
  diaDiem: '',
  noiDung: '',
  hoTen_NguoiLap: '',
  ngayHetHan: '',
  /** Remaining days; below 0 once the invitation has expired. */
  thoiHan_ConLai: maybe(0),
};
export type AppointmentItem = typeof invitation;

/** What the gate finds by an invitation's code. */
export const foundInvitation = {
  ...invitation,
  dangTrong_CongTy: false,
  /** The visit that isn't over yet. */
  id_TheoDoi: maybe(0),
};
export type FoundInvitation = typeof foundInvitation;

export const party = { id_Khach: 0, tenDonVi: '', tenVietTat: '', soDienThoai: '', email: '' };
/** An organisation or person that visits the company. */
export type CustomerCategoryItem = typeof party;

export const area = { id_KhuVuc: 0, ten_KhuVuc: '' };
export type CustomerAreaItem = typeof area;

export const host = { id_GiayMoi: 0, maNS_TiepKhach: '', hoTen: '', tenChucVu: '' };
/** An employee who receives the guests. */
export type AppointmentHostItem = typeof host;

export const employee = { maNS: '', hoTen: '' };

export const invitationDetail = {
  /** Phone number and e-mail address of the person who invites, for questions from the guests. */
  result: maybe({ ...invitation, soDienThoai: '', email: '' }),
  listKhuVuc: [area],
  listNguoiTiepKhach: [host],
};
export type InvitationDetail = typeof invitationDetail;

/** Response to a change, with a message for the user. */
export const written = { code: maybe(''), message: maybe('') };

export interface VisitQuery {
  search: string;
  trangThai: number;
  /** "YYYY/MM/DD". */
  ngay: string;
}

export interface PartyQuery {
  search: string;
}

export interface InvitationQuery extends PartyQuery {
  id_Khach: number;
}

export interface CustomerComeInRequest extends CustomerAreaItem {
  id_GiayMoi: number;
  id_Khach: number;
  bienSoXe: string;
  /** In digits. */
  soLuongKhach: string;
}

export interface InvitationToSend {
  id_Khach: number;
  nguoiDaiDien: string;
  chucVu: string;
  thoiGian: string;
  diaDiem: string;
  noiDung: string;
  ngayHetHan: string;
  listKhuVuc: CustomerAreaItem[];
  /** All hosts: an employee who isn't listed no longer receives the guests. */
  listNguoiTiepKhach: Pick<AppointmentHostItem, 'maNS_TiepKhach'>[];
}
