import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { TrafficLightSlice } from './slice';
import {
  branch,
  createData,
  type CreateQuery,
  foundDefect,
  lightItem,
  type NewTrafficLight,
  team,
  type TrafficLightFilter,
  type TrafficLightId,
} from './types';

const LIGHTS = `${Endpoints.TRAFFIC_LIGHT}list_traffic`;
const NEW_LIGHT = `${Endpoints.TRAFFIC_LIGHT}traffic_create`;
const { reads, creates } = requestsOf('app/features/trafficLight/', TrafficLightSlice);
const pages = pagesOf(TrafficLightSlice);

const askLights = (query: TrafficLightFilter, page: number) =>
  responseAs(
    { result: [lightItem], listChiNhanh: [branch], listBoPhan: [team] },
    request(LIGHTS, 'get', { ...query, page }),
  );
export const getListTrafficLightStart = pages('GET_LIST_TRAFFIC_LIGHT_START', 'listTrafficLight', {
  ask: askLights,
  rowsOf: ({ result }) => result,
  idOf: light => light.id_Traffic_Light,
  keeps: ({ listChiNhanh, listBoPhan }) => ({ listChiNhanh, listBoPhan }),
});

export const lightOf = ({ id_Traffic_Light }: TrafficLightId) =>
  fillUrl(`${LIGHTS}/{id_Traffic_Light}`, { id_Traffic_Light });

export const getTrafficLightDetail = reads('GET_TRAFFIC_LIGHT_DETAIL', (query: TrafficLightId) =>
  responseAs({ trafficLightChiTiet: [foundDefect] }, request(lightOf(query), 'get', query)),
);

/** Options for the fields of the form, and the defects to select from. */
const askChoices = (query: CreateQuery) => responseAs(createData, request(NEW_LIGHT, 'get', query));
export const getDataCreateTrafficLight = reads('GET_DATA_CREATE_TRAFFIC_LIGHT', askChoices);

export const postDataCreateTrafficLight = creates(
  'POST_DATA_CREATE_TRAFFIC_LIGHT',
  (light: NewTrafficLight) => request<unknown>(NEW_LIGHT, 'post', light),
);
