/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { NuoiPiSlice } from './slice';
import type { NuoiPiItem } from './types';

const { updates } = requestsOf('NuoiPi/', NuoiPiSlice);

export const putUpdateNuoiPiDetail = updates(
  'PUT_UPDATE_NUOI_PI_DETAIL',
  (changed: Pick<NuoiPiItem, 'id_NuoiPi'> & Partial<NuoiPiItem>) =>
    request<ServerMessage>(`${Endpoints.NUOI_PI}danh-sach/${changed.id_NuoiPi}`, 'put', changed),
);
