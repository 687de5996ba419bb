/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { DeviceSlice } from '../slice';
import { PREFIX } from '../types';
import { RECORDS } from './requests';
import type { ReceivingRecord } from './types';

const { updates } = requestsOf(PREFIX, DeviceSlice);

export const putBienBanTiepNhanUpate = updates(
  'PUT_BIEN_BAN_TIEP_NHAN_UPDATE',
  (changed: Pick<ReceivingRecord, 'id' | 'tenBienBan' | 'ghiChu'>) =>
    request<ServerMessage>(RECORDS, 'put', changed),
);
