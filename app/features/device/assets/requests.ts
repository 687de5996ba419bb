import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { DeviceSlice } from '../slice';
import { deviceItem, type DeviceLocation, PREFIX } from '../types';

const { reads, creates } = requestsOf(PREFIX, DeviceSlice);
/** No slice: these requests cover the whole screen with a loading indicator, unlike a reload. */
const { updates } = requestsOf(PREFIX);

const machine = {
  result: deviceItem,
  /** Proposals for the machine. `isTiepNhan` is missing, empty or false until a proposal is taken up. */
  listDeNghi: [{ idLoaiDeNghi: 0, isTiepNhan: undefined as unknown }],
};
export type Machine = typeof machine;

const MACHINE = `${Endpoints.DEVICE}taisan/{id_TaiSan}`;

export const askMachine = (id_TaiSan: number) =>
  responseAs(machine, request(fillUrl(MACHINE, { id_TaiSan }), 'get', { id_TaiSan }));
export const getDetailDevice = reads('GET_DETAIL_DEVICE', askMachine);

/** Reports that the machine is in use at this place. */
export const postDeviceUsed = updates('POST_DEVICE_USED', (used: { id_TaiSan: number; id_ViTri: number }) =>
  request<ServerMessage>(`${Endpoints.DEVICE}vitri_sudung`, 'post', used),
);

/** Reports that the machine is now at this place. */
export const postDeviceLocation = updates(
  'POST_DEVICE_LOCATION',
  (moved: { id_TaiSan: number } & Pick<DeviceLocation, 'id_ViTri' | 'maChiNhanh'>) =>
    request<ServerMessage>(fillUrl(MACHINE, { id_TaiSan: moved.id_TaiSan }), 'post', moved),
);

export const postDeviceProposeCreate = creates(
  'POST_DEVICE_PROPOSE_CREATE',
  (proposed: { id_TaiSan: number; lyDo: string; id_LoaiDeNghi: number }) =>
    request<ServerMessage>(`${Endpoints.DEVICE}tao-de-nghi`, 'post', proposed),
);
