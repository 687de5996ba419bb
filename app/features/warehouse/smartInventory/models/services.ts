import type { Reply } from '@/components/documents/replyNotice';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { ModelItem } from './types';

const MODELS = `${SMART_INVENTORY}danh-muc-suc-chua`;

export const getList = (query: { search: string; page: number }) =>
  request<{ result: ModelItem[] }>(MODELS, 'get', query);

export const postModel = (model: ModelItem) => request<Reply>(MODELS, 'post', model);

export const putModel = (model: ModelItem) => request<Reply>(MODELS, 'put', model);
