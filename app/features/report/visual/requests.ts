import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { type Asking, requestsOf } from '@/store/requests';
import { told } from '@/store/told';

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

const report = <T>(name: string, address: string, sample: T) =>
  reads(name, () => told(sample, request(main(`reports/visual/${address}`))));

/** The reports by what they are about. */
export const requests: { [N in ReportName]: Asking<[], Reports[N]> } = {
  revenue: report('VR_LOAD_DOANH_THU', 'revenue', branchPlans),
  sales: report('VR_LOAD_DOANH_SO', 'sales', branchPlans),
  efficiency: report('VR_LOAD_HIEU_QUA_TRICH_NOP', 'efficiency', efficiencies),
  attendance: report('VR_LOAD_LD_DI_LAM', 'attendance', attendance),
  customers: report('VR_LOAD_DOANH_THU_KHACH_HANG', 'customers', customerRevenues),
  capacity: report('VR_LOAD_NANG_LUC_SAN_XUAT', 'capacity', capacity),
  productivity: report('VR_LOAD_NANG_SUAT_LAO_DONG', 'productivity', productivities),
};
