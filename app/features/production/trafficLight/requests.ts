import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';
import dayjs from '@/utils/dates';

import { TrafficLightSlice } from './slice';
import {
  branch,
  createData,
  type CreateQuery,
  defect,
  lightItem,
  type NewTrafficLight,
  team,
  type TrafficLightFilter,
  type TrafficLightId,
} from './types';

const LIGHTS = `${Endpoints.TRAFFIC_LIGHT}list_traffic`;
const NEW_LIGHT = `${Endpoints.TRAFFIC_LIGHT}traffic_create`;
const { reads, sets, adds } = requestsOf('app/features/trafficLight/', TrafficLightSlice);
const pages = pagesOf(TrafficLightSlice);

const askLights = (query: TrafficLightFilter, page: number) =>
  told(
    { result: [lightItem], listChiNhanh: [branch], listBoPhan: [team] },
    request(LIGHTS, 'get', { ...query, page }),
  );
export const getListTrafficLightStart = pages('GET_LIST_TRAFFIC_LIGHT_START', 'listTrafficLight', {
  ask: askLights,
  rowsOf: ({ result }) => result,
  idOf: light => light.id_Traffic_Light,
  keeps: ({ listChiNhanh, listBoPhan }) => ({ listChiNhanh, listBoPhan }),
});

const lightOf = ({ id_Traffic_Light }: TrafficLightId) =>
  fillUrl(`${LIGHTS}/{id_Traffic_Light}`, { id_Traffic_Light });

export const getTrafficLightDetail = reads('GET_TRAFFIC_LIGHT_DETAIL', (query: TrafficLightId) =>
  told({ result: maybe(lightItem), trafficLightChiTiet: [defect] }, request(lightOf(query), 'get', query)),
);

/** The choices of the form, and the defects to tick. */
const askChoices = (query: CreateQuery) => told(createData, request(NEW_LIGHT, 'get', query));
export const getDataCreateTrafficLight = reads('GET_DATA_CREATE_TRAFFIC_LIGHT', askChoices);

/** The newest one that says what was sent: the list names whom and what the form knows by their ids. */
async function askStored({ id_CongDoan, listLoi, ...query }: NewTrafficLight) {
  const { maChiNhanh, maBoPhan, maHang, maNS_ID } = query;
  const today = dayjs().format('YYYY-MM-DD');
  const [{ data: choices }, { data: lights }] = await Promise.all([
    askChoices(query),
    askLights({ maChiNhanh, maBoPhan, search: maHang, tuNgay: today, denNgay: today }, 1),
  ]);
  const sewer = choices.listNhanSu.find(held => held.maNS_ID === maNS_ID);
  const step = choices.listCongDoan.find(held => held.id_CongDoan === id_CongDoan);
  return lights.result
    .filter(
      light =>
        light.maHang === maHang &&
        light.hoTen === sewer?.hoTen &&
        light.tenCongDoan === step?.tenCongDoan &&
        light.soLoi === listLoi.length,
    )
    .sort((a, b) => b.ngay.localeCompare(a.ngay))[0];
}

export const postDataCreateTrafficLight = adds('POST_DATA_CREATE_TRAFFIC_LIGHT', (light: NewTrafficLight) =>
  request<unknown>(NEW_LIGHT, 'post', light, {
    asChange: async (_, corrected: NewTrafficLight, first: NewTrafficLight) => {
      const id_Traffic_Light = (await askStored(first))?.id_Traffic_Light;
      if (!id_Traffic_Light) return undefined;
      const changed = { ...corrected, id_Traffic_Light };
      return { url: lightOf(changed), method: 'put', data: changed };
    },
  }),
);

export const putDataTrafficLightDetail = sets(
  'PUT_DATA_TRAFFIC_LIGHT_DETAIL',
  (light: TrafficLightId & Partial<NewTrafficLight>) => request<unknown>(lightOf(light), 'put', light),
);
