/*
 * Sends the transfer requests. The read and the write share one address and differ by method, with
 * the filter or the transfer as payload.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type * as T from './types';

const TRANSFER = `${PRODUCT_INVENTORY}diagram/chuyenpo`;

export const getTransfer = (query: T.ConvertFilter) => request<T.ConvertData>(TRANSFER, 'get', query);
export const putTransfer = (transfer: T.POTransferRequest) => request<Reply>(TRANSFER, 'put', transfer);
