import { OTDetailSlice, OTListSlice } from './slice';
import * as T from './types';

export const { updateOTListState, dismissOTListMessage } = OTListSlice.actions;
export const { dismissOTDetailMessage } = OTDetailSlice.actions;

export interface BranchRequest {
  onSuccess: (units: T.DonViItem[]) => void;
}
export const loadOTListBranch = (onSuccess: BranchRequest['onSuccess']) => ({
  type: T.OT_LIST_GET_LIST_BRANCH,
  payload: { onSuccess },
});

export interface DataRequest extends T.OTListFilter {
  onSuccess: (requests: T.OTRequest[]) => void;
}
export const loadOTListData = (
  donViID: number | null,
  fromDate: string,
  toDate: string,
  onSuccess: DataRequest['onSuccess'],
) => ({ type: T.OT_LIST_GET_LIST_DATA, payload: { donViID, fromDate, toDate, onSuccess } });

export interface DetailRequest {
  idThemGio: number;
  onSuccess: (request: T.OTDetail) => void;
}
export const getOTDetail = (idThemGio: number, onSuccess: DetailRequest['onSuccess']) => ({
  type: T.OT_DETAIL_GET_DETAIL,
  payload: { idThemGio, onSuccess },
});

export interface DepartmentsRequest {
  donViID: number;
  onSuccess: (departments: T.PhongBanItem[]) => void;
}
export const loadOTDepartments = (donViID: number, onSuccess: DepartmentsRequest['onSuccess']) => ({
  type: T.OT_DETAIL_GET_LIST_DEPARTMENT,
  payload: { donViID, onSuccess },
});

export interface CreateRequest {
  data: T.OTSaveBody;
  onSuccess: (idThemGio: number) => void;
}
export const createOTDetail = (data: T.OTSaveBody, onSuccess: CreateRequest['onSuccess']) => ({
  type: T.OT_DETAIL_SUBMIT_CREATE,
  payload: { data, onSuccess },
});

export interface UpdateRequest {
  idThemGio: number;
  data: T.OTSaveBody;
  onSuccess: () => void;
}
export const updateOTDetail = (idThemGio: number, data: T.OTSaveBody, onSuccess: () => void) => ({
  type: T.OT_DETAIL_SUBMIT_UPDATE,
  payload: { idThemGio, data, onSuccess },
});

export interface StatusRequest {
  idThemGio: number;
  trangThai: number;
  onSuccess: () => void;
}
export const updateOTDetailStatus = (idThemGio: number, trangThai: number, onSuccess: () => void) => ({
  type: T.OT_DETAIL_UPDATE_STATUS,
  payload: { idThemGio, trangThai, onSuccess },
});

export interface AcceptRequest {
  idThemGio: number;
  onSuccess: () => void;
}
export const acceptOTDetail = (idThemGio: number, onSuccess: () => void) => ({
  type: T.OT_DETAIL_SUBMIT_ACCEPT,
  payload: { idThemGio, onSuccess },
});

export interface DepartmentRequest {
  data: T.OTDepartmentChange & { idThemGio: number };
  onSuccess: () => void;
  onError?: () => void;
}
export const addDepartment = (
  data: DepartmentRequest['data'],
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_ADD_DEPARTMENT, payload: { data, onSuccess, onError } });

export const updateDepartment = (
  data: DepartmentRequest['data'],
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_UPDATE_DEPARTMENT, payload: { data, onSuccess, onError } });

export interface DeleteRequest {
  idThemGio: number;
  phongBanID: number;
  onSuccess: () => void;
  onError?: () => void;
}
export const deleteDepartment = (
  idThemGio: number,
  phongBanID: number,
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_DELETE_DEPARTMENT, payload: { idThemGio, phongBanID, onSuccess, onError } });
