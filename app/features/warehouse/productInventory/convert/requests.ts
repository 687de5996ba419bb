import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { type ConvertFilter, type POTransferRequest, toConvert } from './types';

const TRANSFER = `${Endpoints.PRODUCT_INVENTORY}diagram/chuyenpo`;

const { reads, creates } = requestsOf(PREFIX);

export const getDataCreateConvertProduct = reads('GET_DATA_CREATE_CONVERT_PRODUCT', (query: ConvertFilter) =>
  responseAs(toConvert, request(TRANSFER, 'get', query)),
);

export const putDataCreateConvertProduct = creates(
  'PUT_DATA_CREATE_CONVERT_PRODUCT',
  (transfer: POTransferRequest) => request<ServerMessage>(TRANSFER, 'put', transfer),
);
