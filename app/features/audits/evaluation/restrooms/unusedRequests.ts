/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { PREFIX } from './types';

const { deletes } = requestsOf(PREFIX);

/** Alternative endpoint to cancel a fix; the screens use `vs_Delete_KhacPhuc`. */
export const vs_KhacPhuc_Delete = deletes('CANCEL_FIX', (id_KhacPhuc: number) =>
  request<void>(fillUrl(Endpoints.EVAL_WC_PUT_KHACPHUC_DELETE, { id_KhacPhuc }), 'put'),
);
