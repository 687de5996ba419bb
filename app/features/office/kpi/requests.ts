import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { graded, type KpiQuery, type KpiScores } from './types';

const { reads, updates } = requestsOf('app/features/kpi/');

export const getList = reads('KPI_MANUAL_GET_LIST', (query: KpiQuery) =>
  responseAs(graded, request(Endpoints.KPI_MANUAL_LIST, 'get', query)),
);
export const onUpdateKpi = updates('KPI_MANUAL_UPDATE', (scores: KpiScores) =>
  request<void>(Endpoints.KPI_MANUAL_UPDATE, 'post', scores),
);
