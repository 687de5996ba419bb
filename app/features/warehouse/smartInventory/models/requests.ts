import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { ModelManagerSlice } from './slice';
import { model, type ModelItem } from './types';

const MODELS = `${Endpoints.SMART_INVENTORY}danh-muc-suc-chua`;

const { adds, sets } = requestsOf(PREFIX, ModelManagerSlice);
const pages = pagesOf(ModelManagerSlice);

export const getListModelStart = pages('GET_LIST_MODEL_START', 'listModel', {
  ask: (query: { search: string }, page) =>
    told({ result: [model] }, request(MODELS, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
  idOf: ({ modelNo }) => modelNo,
});

export const postModelStart = adds('POST_MODEL_START', (added: ModelItem) =>
  request<Answer>(MODELS, 'post', added),
);

export const putModelStart = sets('PUT_MODEL_START', (changed: ModelItem) =>
  request<Answer>(MODELS, 'put', changed),
);
