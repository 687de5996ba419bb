import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { strictlyEncoded } from '@/services/strictlyEncoded';
import { requestsOf } from '@/store/requests';

import { shuLabel } from './types';

/** The back end expects the code to be URL-encoded twice. */
export const getSHUQRCodeDetail = requestsOf('tracing/').reads('SHU_QRCODE_GET_DETAIL', (qrcode: string) =>
  responseAs(shuLabel, request(Endpoints.SHU_QRCODE, 'get', { qrcode: strictlyEncoded(qrcode) })),
);
