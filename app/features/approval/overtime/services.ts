import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type {
  DonViItem,
  OTDepartmentChange,
  OTDetail,
  OTListFilter,
  OTRequest,
  OTSaveBody,
  PhongBanItem,
} from './types';

const REQUEST = main('overtime/{id}');
const DEPARTMENT = `${REQUEST}/departments/{phongBanID}`;

export const Endpoints = {
  OT_BRANCH: main('overtime/branches'),
  OT_LIST: main('overtime'),
  OT_DETAIL: REQUEST,
  OT_DEPARTMENT: main('overtime/departments'),
  OT_CREATE: main('overtime'),
  OT_UPDATE: REQUEST,
  OT_APPROVAL: `${REQUEST}/status`,
  OT_ACCEPT: `${REQUEST}/accept`,
  OT_ADD_DEPARTMENT: DEPARTMENT,
  OT_UPDATE_DEPARTMENT: DEPARTMENT,
  OT_DELETE_DEPARTMENT: DEPARTMENT,
};

export const getBranches = () => request<DonViItem[]>(Endpoints.OT_BRANCH);

export const getList = ({ donViID, fromDate, toDate }: OTListFilter) =>
  request<OTRequest[]>(Endpoints.OT_LIST, 'get', { donViID, tuNgay: fromDate, denNgay: toDate });

export const getDetail = (id: number) => request<OTDetail>(fillUrl(Endpoints.OT_DETAIL, { id }));

export const getDepartments = (donViID: number) =>
  request<PhongBanItem[]>(Endpoints.OT_DEPARTMENT, 'get', { donViID });

export const create = (data: OTSaveBody) => request<{ idThemGio: number }>(Endpoints.OT_CREATE, 'post', data);

export const update = (id: number, data: OTSaveBody) =>
  request(fillUrl(Endpoints.OT_UPDATE, { id }), 'put', data);

export const updateStatus = (id: number, trangThai: number) =>
  request(fillUrl(Endpoints.OT_APPROVAL, { id }), 'put', { trangThai });

export const accept = (id: number) => request(fillUrl(Endpoints.OT_ACCEPT, { id }), 'put');

type DepartmentOfRequest = OTDepartmentChange & { idThemGio: number };

export const addDepartment = ({ idThemGio: id, phongBanID, ...data }: DepartmentOfRequest) =>
  request(fillUrl(Endpoints.OT_ADD_DEPARTMENT, { id, phongBanID }), 'post', data);

export const updateDepartment = ({ idThemGio: id, phongBanID, ...data }: DepartmentOfRequest) =>
  request(fillUrl(Endpoints.OT_UPDATE_DEPARTMENT, { id, phongBanID }), 'put', data);

export const deleteDepartment = (id: number, phongBanID: number) =>
  request(fillUrl(Endpoints.OT_DELETE_DEPARTMENT, { id, phongBanID }), 'delete');
