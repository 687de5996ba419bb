/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { LISTS } from './requests';
import { ExportProductSlice } from './slice';
import type { ListXuatItem, PackingListId } from './types';

const { updates } = requestsOf(PREFIX, ExportProductSlice);

/** Changed fields of a packing list. */
type PackingListUpdate = Pick<PackingListId, 'id'> & Partial<ListXuatItem>;

export const putPackingListXuatDetail = updates('PUT_PACKINGLIST_XUAT_DETAIL', (list: PackingListUpdate) =>
  request<unknown>(fillUrl(`${LISTS}/{id}`, { id: list.id }), 'put', list),
);
