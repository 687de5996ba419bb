import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { graded, type KpiQuery, type KpiScores } from './types';

const { reads, sets } = requestsOf('app/features/kpi/');

export const getList = reads('KPI_MANUAL_GET_LIST', (query: KpiQuery) =>
  told(graded, request(Endpoints.KPI_MANUAL_LIST, 'get', query)),
);
export const onUpdateKpi = sets('KPI_MANUAL_UPDATE', (scores: KpiScores) =>
  request<void>(Endpoints.KPI_MANUAL_UPDATE, 'post', scores),
);
