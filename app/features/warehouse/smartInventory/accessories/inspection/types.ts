import { accessory } from '../types';

/** The inspection of a supplier's packing list. */
export const inspection = {
  id_GiamDinhNPL: 0,
  so_GiamDinhNPL: '',
  id_PackingList: 0,
  so_PackingList: '',
  /** Of several items, with a comma between them. */
  maHang: '',
  nhaCungCap: '',
  /** A day, ready to be read. */
  ngay_Lap: '',
};
export type InspectionItem = typeof inspection;

export const inspectionLine = {
  ...accessory,
  id_VatTu: 0,
  /** What was found. */
  soLuong_ThucTe: 0,
  /** What is in cartons already. */
  soLuong_ItemDetail: 0,
  /** What goes into a carton now; a text once it was typed. */
  soLuong: 0 as number | string,
};
export type InspectionLine = typeof inspectionLine;
