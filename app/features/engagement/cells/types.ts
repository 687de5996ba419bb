export const cell = { maChiBo_ID: 0, tenChiBo: '', chinhThuc: 0, duBi: 0, tongSo: 0 };
export type ChiBoItem = typeof cell;

export const member = {
  stt: 0,
  hoTen: '',
  ngaySinh: '',
  donViHienTai: '',
  tenChiBo: '',
  ngayVaoDang: '',
  ngayChinhThuc: '',
  soLyLich: '',
  soThe: '',
  tenChucVuDang: '',
  noiDungKhenThuong: '',
};
export type DangVienItem = typeof member;

export interface MemberQuery {
  /** 0 for all. */
  maChiBo_ID: number;
  textSearch: string;
}
