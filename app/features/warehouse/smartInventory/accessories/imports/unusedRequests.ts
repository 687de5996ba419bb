/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import type { ImportLine } from './types';

const { creates } = requestsOf(PREFIX);

/** Puts accessories of a bill from another warehouse into a carton. */
export const postListItemDetailToCarton = creates(
  'POST_LIST_ITEM_DETAIL_TO_CARTON',
  (packed: { id_Carton: number; id_PhieuNhapKho: number; listItemDetail: ImportLine[] }) =>
    request<ServerMessage>(
      fillUrl(`${Endpoints.KHO_PL}carton-nhap-noi-bo/{id}`, { id: packed.id_Carton }),
      'post',
      packed,
    ),
);
