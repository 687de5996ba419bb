import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { DeviceSlice } from '../slice';
import { deviceItem, type DeviceLocation, PREFIX } from '../types';

const { reads, adds } = requestsOf(PREFIX, DeviceSlice);
/** No slice: these requests cover the whole screen with a loading indicator, unlike a reload. */
const { sets } = requestsOf(PREFIX);

const machine = {
  result: deviceItem,
  /** Proposals for the machine. `isTiepNhan` is missing, empty or false until a proposal is taken up. */
  listDeNghi: [{ idLoaiDeNghi: 0, isTiepNhan: undefined as unknown }],
};
export type Machine = typeof machine;

const MACHINE = `${Endpoints.DEVICE}taisan/{id_TaiSan}`;

export const askMachine = (id_TaiSan: number) =>
  told(machine, request(fillUrl(MACHINE, { id_TaiSan }), 'get', { id_TaiSan }));
export const getDetailDevice = reads('GET_DETAIL_DEVICE', askMachine);

/** Reports that the machine is in use at this place. */
export const postDeviceUsed = sets('POST_DEVICE_USED', (used: { id_TaiSan: number; id_ViTri: number }) =>
  request<Answer>(`${Endpoints.DEVICE}vitri_sudung`, 'post', used),
);

/** Reports that the machine is now at this place. */
export const postDeviceLocation = sets(
  'POST_DEVICE_LOCATION',
  (moved: { id_TaiSan: number } & Pick<DeviceLocation, 'id_ViTri' | 'maChiNhanh'>) =>
    request<Answer>(fillUrl(MACHINE, { id_TaiSan: moved.id_TaiSan }), 'post', moved),
);

export const postDeviceProposeCreate = adds(
  'POST_DEVICE_PROPOSE_CREATE',
  (proposed: { id_TaiSan: number; lyDo: string; id_LoaiDeNghi: number }) =>
    request<Answer>(`${Endpoints.DEVICE}tao-de-nghi`, 'post', proposed),
);
