import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import type * as T from './types';

export const PREFIX = 'app/features/trafficLight/';

const noChoices: T.CreateData = {
  listChiNhanh: [],
  listBoPhan: [],
  listMaHang: [],
  listNhanSu: [],
  listCongDoan: [],
  listLoi: [],
};

export const TrafficLightSlice = loadingSlice(
  'trafficLight',
  `${PREFIX}TRAFFIC_LIGHT_RECEIVED_DATA`,
  {
    listTrafficLight: emptyPage<T.TrafficLightItem>(),
    trafficLight: {} as Partial<T.TrafficLightItem>,
    trafficLightChiTiet: [] as T.Loi[],
    ...noChoices,
  },
  `${PREFIX}TRAFFIC_LIGHT_DIMISS_ERROR`,
);
