/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from './requests';
import type { DryerBatchLine, PhongSayItem, SentItem } from './types';

const { reads, creates, deletes } = requestsOf(PREFIX);

/** Data of a chosen room. `getRoomDetail` and `getRoomDetailLoSay` return everything that the screens show. */
export const onSelectedRoom = reads('DRYER_DIAGRAM_SELECTED_ROOM', ({ id_PhongSay }: PhongSayItem) =>
  request<unknown>(fillUrl(Endpoints.DRYER_ROOM_DETAIL, { id: id_PhongSay })),
);

interface PlannedOrder {
  id_KeHoachXuatHang: number;
  po_No: string;
}

/** Colours and sizes of an order, as planned for shipping. */
export const loadSizeAndColor = reads('DRYER_GET_SIZE_COLOR', (order: PlannedOrder) =>
  request<unknown>(Endpoints.DRYER_LIST_SIZE_COLOR, 'get', order),
);
/** Colours of an order, without the sizes. */
export const loadColors = reads('DRYER_GET_COLORS', (order: PlannedOrder) =>
  request<unknown>(Endpoints.DRYER_LIST_COLORS, 'get', order),
);

const itemsAt = (address: string, id_ViTri: number) => fillUrl(address, { id_ViTri });

/** These three requests concern all goods on a place, whatever their batch. */
export const importItems = creates('DRYER_ADD_ITEMS', (id_ViTri: number, params: object) =>
  request<unknown>(itemsAt(Endpoints.DRYER_ADD_ITEMS, id_ViTri), 'post', params),
);
export const exportItems = creates('DRYER_REMOVE_ITEMS', (id_ViTri: number, items: SentItem[]) =>
  request<unknown>(itemsAt(Endpoints.DRYER_REMOVE_ITEMS, id_ViTri), 'post', { items }),
);
export const deleteItems = deletes(
  'DRYER_DELETE_ITEMS',
  (id_ViTri: number, items: Pick<DryerBatchLine, 'id_LoSayChiTiet'>[]) =>
    request<unknown>(itemsAt(Endpoints.DRYER_DELETE_ITEMS, id_ViTri), 'delete', { items }),
);
