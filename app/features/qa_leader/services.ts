/*
 * Asks the back end for the causes with their solutions, and for the departments to be told of
 * chosen solutions. Both replies hold their rows under `results`.
 */
import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { CauseSolution, NotifiedDepartment, NotifiedQuery } from './types';

const Endpoints = {
  QA_LEADER_NGUYEN_NHAN_GIAI_PHAP: main('qa-leader/causes'),
  QA_LEADER_BPXL_NOTIFY_V2: main('qa-leader/notified'),
};

export const getCauses = () =>
  request<{ results: CauseSolution[] }>(Endpoints.QA_LEADER_NGUYEN_NHAN_GIAI_PHAP);

export const getNotified = (data: NotifiedQuery) =>
  request<{ results: NotifiedDepartment[] }>(Endpoints.QA_LEADER_BPXL_NOTIFY_V2, 'get', data);
