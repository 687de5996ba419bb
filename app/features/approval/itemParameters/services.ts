import type { Reply } from '@/components/documents/replyNotice';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type { ThongSoMaHangFilter, ThongSoMaHangItem } from './types';

export const getList = (query: ThongSoMaHangFilter & { page: number }) =>
  request<{ result: ThongSoMaHangItem[] }>(`${APPROVAL}thong-so-ma-hang`, 'get', query);

export const getDetail = (query: { maHang: string }) =>
  request<{ result: ThongSoMaHangItem }>(`${APPROVAL}thong-so-ma-hang-chi-tiet`, 'get', query);

export const save = (item: ThongSoMaHangItem) =>
  request<Reply>(`${APPROVAL}sua-thong-so-ma-hang`, 'put', item);
