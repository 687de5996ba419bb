import type { DeviceItem } from '../types';

/** A delivery of machines that a branch has taken over. */
export const receivingRecord = {
  id: 0,
  tenBienBan: '',
  ghiChu: '',
  thoiGianTiepNhan: '',
  /** How many machines. */
  soLuong_TiepNhan: 0,
};
export type ReceivingRecord = typeof receivingRecord;

export const receivingDetail = {
  result: { tenBienBan: '', ghiChu: '' },
  listBienBan_ChiTiet: [{ id: 0, idTaiSan: 0, tenTaiSan: '', soMay: '' }],
};
export type ReceivedLine = (typeof receivingDetail)['listBienBan_ChiTiet'][number];

/** Machine with the note that was made when it was received. */
export interface ReceivedAsset extends DeviceItem {
  ghiChu: string;
}
