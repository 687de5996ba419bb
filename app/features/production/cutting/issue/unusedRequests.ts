/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';

const { reads } = requestsOf(PREFIX);

/** Issue orders of a line; `loadMergeItems` loads the items of one order. `ngay` is "DD/MM/YYYY". */
export const loadLenhCap = reads(
  'CUTTING_CAP_BTP_LOAD_COMMANDS',
  (maBoPhan: string, id_DanChuyen: number, ngay: string) =>
    request<unknown>(Endpoints.CUTTING_CAP_BTP_COMMANDS, 'get', { maBoPhan, id_DanChuyen, ngay }),
);
export const loadMergeItems = reads(
  'CUTTING_CAP_BTP_LOAD_MERGE_ITEMS',
  (maBoPhan: string, id_LenhCap: number, id_DanChuyen: number) =>
    request<unknown>(Endpoints.CUTTING_CAP_BTP_MERGE_ITEMS, 'get', { maBoPhan, id_LenhCap, id_DanChuyen }),
);
