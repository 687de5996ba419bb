/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

const { readsInPlace } = requestsOf('app/features/report/visual/');

/** Today's sales by hour. */
export const loadDoanhSoMocGio = readsInPlace('VR_LOAD_DOANH_SO_MOC_GIO', () =>
  request<unknown>(Endpoints.VR_DOANH_SO_MOC_GIO),
);
