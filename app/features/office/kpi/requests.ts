import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { graded, type KpiQuery, type KpiScores, PREFIX } from './types';

const KPI_MANUAL = main('kpi/manual');

const { reads, adds } = requestsOf(PREFIX);

export const getList = reads('KPI_MANUAL_GET_LIST', (query: KpiQuery) =>
  told(graded, request(KPI_MANUAL, 'get', query)),
);
export const onUpdateKpi = adds('KPI_MANUAL_UPDATE', (scores: KpiScores) =>
  request<void>(KPI_MANUAL, 'post', scores),
);
