/*
 * Ties the name of a report to the request that fetches it and to the sample that describes its
 * reply. The samples come from `types.ts`, and their types flow on into `Reports`, so an entry
 * whose sample doesn't fit its name fails to compile. The screen looks an entry up by name and
 * calls it without arguments.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { type Asking, requestsOf } from '@/store/requests';

import {
  attendance,
  branchPlans,
  capacity,
  customerRevenues,
  efficiencies,
  productivities,
  type ReportName,
  type Reports,
} from './types';

const { readsInPlace: reads } = requestsOf('app/features/report/visual/');

/**
 * The request is built inside the arrow function, so loading this module sends nothing.
 */
const report = <T>(name: string, key: keyof typeof Endpoints, sample: T) =>
  reads(name, () => responseAs(sample, request(Endpoints[key])));

/** The reports by what they are about. */
export const requests: { [N in ReportName]: Asking<[], Reports[N]> } = {
  revenue: report('VR_LOAD_DOANH_THU', 'VR_DOANH_THU', branchPlans),
  sales: report('VR_LOAD_DOANH_SO', 'VR_DOANH_SO', branchPlans),
  efficiency: report('VR_LOAD_HIEU_QUA_TRICH_NOP', 'VR_HQ_TTN', efficiencies),
  attendance: report('VR_LOAD_LD_DI_LAM', 'VR_LAO_DONG_DI_LAM', attendance),
  customers: report('VR_LOAD_DOANH_THU_KHACH_HANG', 'VR_DOANH_THU_KH', customerRevenues),
  capacity: report('VR_LOAD_NANG_LUC_SAN_XUAT', 'VR_NANG_LUC_SAN_XUAT', capacity),
  productivity: report('VR_LOAD_NANG_SUAT_LAO_DONG', 'VR_NANG_SUAT_LAO_DONG', productivities),
};
