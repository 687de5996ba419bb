import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { attachmentItem, PREFIX } from '../types';

const { reads } = requestsOf(PREFIX);

export const getAttachmentDetail = reads('GET_ATTACHMENT_DETAIL', (id_ItemDetail: number) =>
  responseAs(
    { result: attachmentItem },
    request(fillUrl(`${Endpoints.KHO_PL}chi-tiet-item-detail/{id_ItemDetail}`, { id_ItemDetail }), 'get', {
      id_ItemDetail,
    }),
  ),
);
