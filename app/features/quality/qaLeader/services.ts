import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsOf } from '@/store/told';

import { causeSolution, notifiedDepartment, type NotifiedQuery } from './types';

export const getCauses = () => resultsOf([causeSolution], request(Endpoints.QA_LEADER_NGUYEN_NHAN_GIAI_PHAP));

export const getNotified = (data: NotifiedQuery) =>
  resultsOf([notifiedDepartment], request(Endpoints.QA_LEADER_BPXL_NOTIFY_V2, 'get', data));
