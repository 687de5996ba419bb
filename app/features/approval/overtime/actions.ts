import { OTDetailSlice, OTListSlice } from './slice';
import * as T from './types';

export const { updateOTListState, dismissOTListMessage } = OTListSlice.actions;
export const { dismissOTDetailMessage } = OTDetailSlice.actions;

export const loadOTListBranch = (onSuccess: (units: T.DonViItem[]) => void) => ({
  type: T.OT_LIST_GET_LIST_BRANCH,
  payload: { onSuccess },
});

export const loadOTListData = (
  donViID: number | null,
  fromDate: string,
  toDate: string,
  onSuccess: (requests: T.OTRequest[]) => void,
) => ({ type: T.OT_LIST_GET_LIST_DATA, payload: { donViID, fromDate, toDate, onSuccess } });

export const getOTDetail = (idThemGio: number, onSuccess: (request: T.OTDetail) => void) => ({
  type: T.OT_DETAIL_GET_DETAIL,
  payload: { idThemGio, onSuccess },
});

export const loadOTDepartments = (donViID: number, onSuccess: (departments: T.PhongBanItem[]) => void) => ({
  type: T.OT_DETAIL_GET_LIST_DEPARTMENT,
  payload: { donViID, onSuccess },
});

export const createOTDetail = (data: T.OTSaveBody, onSuccess: (idThemGio: number) => void) => ({
  type: T.OT_DETAIL_SUBMIT_CREATE,
  payload: { data, onSuccess },
});

export const updateOTDetail = (idThemGio: number, data: T.OTSaveBody, onSuccess: () => void) => ({
  type: T.OT_DETAIL_SUBMIT_UPDATE,
  payload: { idThemGio, data, onSuccess },
});

export const updateOTDetailStatus = (idThemGio: number, trangThai: number, onSuccess: () => void) => ({
  type: T.OT_DETAIL_UPDATE_STATUS,
  payload: { idThemGio, trangThai, onSuccess },
});

export const acceptOTDetail = (idThemGio: number, onSuccess: () => void, onError?: () => void) => ({
  type: T.OT_DETAIL_SUBMIT_ACCEPT,
  payload: { idThemGio, onSuccess, onError },
});

export const addDepartment = (
  data: T.OTDepartmentChange & { idThemGio: number },
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_ADD_DEPARTMENT, payload: { data, onSuccess, onError } });

export const updateDepartment = (
  data: T.OTDepartmentChange & { idThemGio: number },
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_UPDATE_DEPARTMENT, payload: { data, onSuccess, onError } });

export const deleteDepartment = (
  idThemGio: number,
  phongBanID: number,
  onSuccess: () => void,
  onError?: () => void,
) => ({ type: T.OT_DETAIL_DELETE_DEPARTMENT, payload: { idThemGio, phongBanID, onSuccess, onError } });
