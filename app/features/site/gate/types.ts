import { maybe } from '@/services/response/responseAs';

export const TYPE_INOUT = { IN: 'IN', OUT: 'OUT' } as const;
export type Direction = keyof typeof TYPE_INOUT;

export const reason = { id: 0, name: '' };
/** Why somebody leaves during work. */
export type LyDoItem = typeof reason;

/** Default reasons until the back end's are loaded. */
export const LIST_REASON_OUT: LyDoItem[] = [
  { id: 1, name: 'Đi lấy hàng' },
  { id: 2, name: 'Đi lấy BTP' },
  {
    id: 3,
    name: 'Đi về chơi ở nhà, chán thì lại đi làm cho vui, Đi về chơi ở nhà, chán thì lại đi làm cho vui',
  },
  { id: 10000, name: 'Khác' },
];

/** What a gate's code stands for. */
export const gate = { name: '' };

export const passage = { qrCode: '', createdAt: '' };
/** Somebody's way through a gate, as it is recorded. */
export type TrackingEmpItem = typeof passage;

export interface NewPassage {
  qrCode: string;
  /** Empty when coming in. */
  lyDo: string;
  status: Direction;
}

export const cart = {
  tenChiNhanh: '',
  soDay: '',
  soTang: '',
  soViTri: '',
  qrCode_Cart: '',
  maHang: '',
  soLuong: maybe(0),
  thuTuBanCat: '',
  ngayCat: '',
};
/** A cart of cut parts and where it stands. */
export type TrackingEmpReportItem = typeof cart;

/** Branch codes with a comma between them, or "all". */
export interface ReportQuery {
  lstMaChiNhanh: string;
}
