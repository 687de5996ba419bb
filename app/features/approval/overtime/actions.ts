import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { OTDetailSlice, OTListSlice } from './slice';
import * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).OvertimeSagas);

export const { updateOTListState, dismissOTListMessage } = OTListSlice.actions;
export const { dismissOTDetailMessage } = OTDetailSlice.actions;

export const loadOTListBranch = action(
  'OT_LIST_GET_LIST_BRANCH',
  (onSuccess: (units: T.DonViItem[]) => void) => ({ onSuccess }),
);

export const loadOTListData = action(
  'OT_LIST_GET_LIST_DATA',
  (
    donViID: number | null,
    fromDate: string,
    toDate: string,
    onSuccess: (requests: T.OTRequest[]) => void,
  ) => ({ donViID, fromDate, toDate, onSuccess }),
);

export const getOTDetail = action(
  'OT_DETAIL_GET_DETAIL',
  (idThemGio: number, onSuccess: (request: T.OTDetail) => void) => ({ idThemGio, onSuccess }),
);

export const loadOTDepartments = action(
  'OT_DETAIL_GET_LIST_DEPARTMENT',
  (donViID: number, onSuccess: (departments: T.PhongBanItem[]) => void) => ({ donViID, onSuccess }),
);

export const createOTDetail = action(
  'OT_DETAIL_SUBMIT_CREATE',
  (data: T.OTSaveBody, onSuccess: (idThemGio: number) => void) => ({ data, onSuccess }),
);

export const updateOTDetail = action(
  'OT_DETAIL_SUBMIT_UPDATE',
  (idThemGio: number, data: T.OTSaveBody, onSuccess: () => void) => ({ idThemGio, data, onSuccess }),
);

export const updateOTDetailStatus = action(
  'OT_DETAIL_UPDATE_STATUS',
  (idThemGio: number, trangThai: number, onSuccess: () => void) => ({ idThemGio, trangThai, onSuccess }),
);

export const acceptOTDetail = action(
  'OT_DETAIL_SUBMIT_ACCEPT',
  (idThemGio: number, onSuccess: () => void, onError?: () => void) => ({ idThemGio, onSuccess, onError }),
);

export const addDepartment = action(
  'OT_DETAIL_ADD_DEPARTMENT',
  (data: T.OTDepartmentChange & { idThemGio: number }, onSuccess: () => void, onError?: () => void) => ({
    data,
    onSuccess,
    onError,
  }),
);

export const updateDepartment = action(
  'OT_DETAIL_UPDATE_DEPARTMENT',
  (data: T.OTDepartmentChange & { idThemGio: number }, onSuccess: () => void, onError?: () => void) => ({
    data,
    onSuccess,
    onError,
  }),
);

export const deleteDepartment = action(
  'OT_DETAIL_DELETE_DEPARTMENT',
  (idThemGio: number, phongBanID: number, onSuccess: () => void, onError?: () => void) => ({
    idThemGio,
    phongBanID,
    onSuccess,
    onError,
  }),
);
