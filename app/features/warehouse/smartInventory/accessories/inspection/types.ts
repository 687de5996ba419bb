import { accessory } from '../types';

/** Inspection of a supplier's packing list. */
export const inspection = {
  id_GiamDinhNPL: 0,
  so_GiamDinhNPL: '',
  id_PackingList: 0,
  so_PackingList: '',
  /** Item codes, separated by commas. */
  maHang: '',
  nhaCungCap: '',
  /** Day, already formatted. */
  ngay_Lap: '',
};
export type InspectionItem = typeof inspection;

export const inspectionLine = {
  ...accessory,
  id_VatTu: 0,
  /** Quantity that the inspection found. */
  soLuong_ThucTe: 0,
  /** Quantity that is in cartons already. */
  soLuong_ItemDetail: 0,
  /** Quantity to put into a carton now; a text once the user has edited it. */
  soLuong: 0 as number | string,
};
export type InspectionLine = typeof inspectionLine;
