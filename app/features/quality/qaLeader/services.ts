import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsOf, told } from '@/store/told';

import { causeSolution, notifiedDepartment, type NotifiedQuery, unitsAndItems } from './types';

const Endpoints = {
  QA_LEADER_LIST_CN_PB: main('qa-leader/units'),
  QA_LEADER_NGUYEN_NHAN_GIAI_PHAP: main('qa-leader/causes'),
  QA_LEADER_BPXL_NOTIFY_V2: main('qa-leader/notified'),
};

export const getUnitsAndItems = () => told(unitsAndItems, request(Endpoints.QA_LEADER_LIST_CN_PB));

export const getCauses = () => resultsOf([causeSolution], request(Endpoints.QA_LEADER_NGUYEN_NHAN_GIAI_PHAP));

export const getNotified = (data: NotifiedQuery) =>
  resultsOf([notifiedDepartment], request(Endpoints.QA_LEADER_BPXL_NOTIFY_V2, 'get', data));
