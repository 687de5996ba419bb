import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { type ConvertFilter, type POTransferRequest, toConvert } from './types';

const TRANSFER = `${Endpoints.PRODUCT_INVENTORY}diagram/chuyenpo`;

const { reads, adds } = requestsOf(PREFIX);

export const getDataCreateConvertProduct = reads('GET_DATA_CREATE_CONVERT_PRODUCT', (query: ConvertFilter) =>
  told(toConvert, request(TRANSFER, 'get', query)),
);

export const putDataCreateConvertProduct = adds(
  'PUT_DATA_CREATE_CONVERT_PRODUCT',
  (transfer: POTransferRequest) => request<Answer>(TRANSFER, 'put', transfer),
);
