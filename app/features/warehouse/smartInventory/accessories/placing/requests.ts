import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { type CartonItem, PREFIX, warehouse } from '../types';

const { KHO_PL } = Endpoints;
const { reads, updates } = requestsOf(PREFIX);

const location = { id_ViTriKho: 0, ma_ViTriKho: '', id_Kho: 0, max_CBM: 0 };
export type LocationItem = typeof location;

export const getListLocation = reads('GET_LIST_LOCATION', (id_Kho: number) =>
  responseAs(
    { result: [location], listKho: [warehouse] },
    request(`${KHO_PL}danh-sach-vi-tri`, 'get', { id_Kho }),
  ),
);

export const postUpdatLocationCarton = updates(
  'POST_UPDATE_LOCATION_CARTON',
  (move: { id_ViTriKho: number; listCarton: CartonItem[] }) =>
    request<ServerMessage>(`${KHO_PL}cap-nhat-vi-tri-carton`, 'post', move),
);
