import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type * as T from './types';

const TRAFFIC_LIGHT = main('traffic-light/');

export const getList = (query: T.TrafficLightFilter & { page: number }) =>
  request<{ result: T.TrafficLightItem[] } & Pick<T.CreateData, 'listChiNhanh' | 'listBoPhan'>>(
    `${TRAFFIC_LIGHT}list_traffic`,
    'get',
    query,
  );

const recordUrl = ({ id_Traffic_Light }: T.TrafficLightId) =>
  fillUrl(`${TRAFFIC_LIGHT}list_traffic/{id}`, { id: id_Traffic_Light });

export const getDetail = (query: T.TrafficLightId) =>
  request<{ result: T.TrafficLightItem; trafficLightChiTiet: T.Loi[] }>(recordUrl(query), 'get', query);

export const getCreateData = (query: T.CreateQuery) =>
  request<T.CreateData>(`${TRAFFIC_LIGHT}traffic_create`, 'get', query);

export const create = (record: T.NewTrafficLight) =>
  request<unknown>(`${TRAFFIC_LIGHT}traffic_create`, 'post', record);

export const change = (record: T.ChangedTrafficLight) => request<unknown>(recordUrl(record), 'put', record);
