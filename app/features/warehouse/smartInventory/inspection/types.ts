import { maybe } from '@/services/response/responseAs';

import type { KhoItem } from '../types';

export interface GiamDinhNPLId {
  id_GiamDinhNPL: number;
  id_PackingList: number;
}

/** The inspection report of a delivery of fabric, which one packing list holds. */
const inspectionReport = {
  id_GiamDinhNPL: 0,
  id_PackingList: 0,
  so_GiamDinhNPL: '',
  ten_Kho: '',
  /** Days, already formatted. */
  ngay_GiamDinhNPL: '',
  ngay_Lap: '',
  maHang: '',
  nhaCungCap: '',
  tenKhachHang: '',
  soKien: '',
};

export const listedReport = {
  ...inspectionReport,
  trangThai: maybe(0),
  /** Signatures of quality control, the storekeeper and the third signatory. */
  qlcl_Duyet: false,
  thuKho_Duyet: false,
  ktcn_Duyet: false,
};
export type GiamDinhNPLItem = typeof listedReport;

export const openedReport = { ...inspectionReport, so_PackingList: '', soBill: '', nguoiLap: '' };
export type GiamDinhNPLDetail = typeof openedReport;

/** The query contains all fields of the chosen warehouse. */
export interface GiamDinhFilter extends KhoItem {
  status: number;
  search: string;
}

export type ReportQuery = GiamDinhNPLId & { search: string };

export interface ItemDetailId {
  id_ItemDetail: number;
}

export interface QRCodeBinding extends ItemDetailId {
  qr_Code: string;
}

export const statusTabs = [
  { id: 0, name: 'Chờ nhập kho' },
  { id: 4, name: 'Đã nhập kho' },
];
