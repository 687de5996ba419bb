import { maybe } from '@/services/response/responseAs';

import { deviceLocation } from '../types';

/** Branch, as the filters of the reports offer it. */
export const branch = { maCN: '', tenCN: '' };

const { id_ViTri, tenViTri, maChiNhanh, tenChiNhanh } = deviceLocation;

/** Number of machines, and their percentage as calculated by the back end. */
const counted = { soLuong_ThietBi: 0, tyLe: maybe('') };

export const branchMachines = {
  maChiNhanh,
  tenChiNhanh,
  ...counted,
  soLuong_DaBao: 0,
  khoMay: 0,
};
export type BranchMachines = typeof branchMachines;

export const placeMachines = { id_ViTri, ten_ViTri: tenViTri, ...counted };
export type PlaceMachines = typeof placeMachines;

export const placedMachine = { tenNhomTS: '', tenTaiSan: '', soMay: '', hoTen: '' };
export type PlacedMachine = typeof placedMachine;

export interface Days {
  /** "DD/MM/YYYY" */
  tuNgay: string;
  denNgay: string;
}

export type BranchChoice = typeof branch;

/** Group of machines: how many there are, and how many the sewing teams need. */
export const plannedUse = {
  id_NhomTaiSan: 0,
  tenNhomTS: '',
  ten_TaiSan: '',
  soLuong_HienCo: 0,
  soLuong_NhuCau: 0,
  soLuong_SuDung: 0,
  chenhLech: 0,
};
export type PlannedUse = typeof plannedUse;

export const usedMachine = { tenTaiSan: '', soMay: '', tenViTri: '', hoTen: '' };
export type UsedMachine = typeof usedMachine;

export const demand = { maHang: '', tenBoPhan: '', ten_TaiSan: '', nhuCau: maybe('') };
export type Demand = typeof demand;

export const plannedMaintenance = {
  tenTaiSan: '',
  soMay: '',
  tenViTri: '',
  ngayKeHoach: '',
  hoanThanh: false,
  soNgay_ConLai: maybe(0),
};
export type PlannedMaintenance = typeof plannedMaintenance;

export const requestedRepair = {
  /** Status: 15 requested, 16 in progress. */
  iddmTrangThai: 0,
  tenTrangThai: '',
  tenTaiSan: '',
  moTaLoi: '',
  thoiGianYeuCau: '',
  tenViTri: '',
};
export type RequestedRepair = typeof requestedRepair;

/** Branch that a month's entry belongs to. */
const ofBranch = { maChiNhanh: '', tenChiNhanh: '' };
export type OfBranch = typeof ofBranch;

export const maintained = { ...ofBranch, soLuong_KeHoach: maybe(0), soLuong_HoanThanh: maybe(0) };
export type Maintained = typeof maintained;

/** Costs in đồng. */
export const partCosts = { ...ofBranch, chiPhi_SuaChua: maybe(0), chiPhi_BaoDuong: maybe(0) };
export type PartCosts = typeof partCosts;

export const branchRepairs = {
  tenChiNhanh: '',
  soLuong_Cho: 0,
  soLuong_DangSua: 0,
  soLuong_DaSua: 0,
  tongThoiGian: 0,
};
export type BranchRepairs = typeof branchRepairs;

export const branchMoves = {
  ...ofBranch,
  soLuongTaiChiNhanh: 0,
  soLuongMua: 0,
  soLuongMuonNoiBo: 0,
  soLuongMuonNgoai: 0,
  soLuongThueNgoai: 0,
  soLuongChoMuon: 0,
  soLuongDaTra: 0,
  soLuongMat: 0,
  soLuongThanhLy: 0,
};
export type BranchMoves = typeof branchMoves;

export const machineUse = { ...ofBranch, soLuong: maybe(0), soLuong_SuDung: maybe(0) };
export type MachineUse = typeof machineUse;

export const assetKind = { id_LoaiTaiSan: 0, ten_LoaiTaiSan: '' };
export type AssetKind = typeof assetKind;

export const warehouse = { id_Kho: 0, ten_Kho: '' };
export type Warehouse = typeof warehouse;

export const capacity = {
  listKhoNPL: [warehouse],
  listChiNhanh: [branch],
  /** Capacity of the material warehouses, in storage locations. */
  listSucChuaKhoNPL: [{ thang: '', viTri_KeHoach: maybe(0), viTri_SuDung: maybe(0) }],
  /** Capacity of the warehouses for finished goods, in cubic metres. */
  listSucChuaKhoThanhPham: [{ thang: '', soKhoi_KeHoach: maybe(0), soKhoi_SuDung: maybe(0) }],
};
export type Capacity = typeof capacity;
