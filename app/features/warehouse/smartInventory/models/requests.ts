import type { Answer } from '@/components/documents/replyNotice';
import { withOthers } from '@/components/unsaved/withOthers';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { ModelManagerSlice } from './slice';
import { model, type ModelItem } from './types';

const MODELS = `${Endpoints.SMART_INVENTORY}danh-muc-suc-chua`;

const { readsAside, adds, sets } = requestsOf(PREFIX, ModelManagerSlice);
const pages = pagesOf(ModelManagerSlice);

const askModels = (query: { search: string }, page: number) =>
  told({ result: [model] }, request(MODELS, 'get', { ...query, page }));

export const getListModelStart = pages('GET_LIST_MODEL_START', 'listModel', {
  ask: askModels,
  rowsOf: ({ result }) => result,
  idOf: ({ modelNo }) => modelNo,
});

export const postModelStart = adds('POST_MODEL_START', (added: ModelItem) =>
  request<Answer>(MODELS, 'post', added),
);

/** Finds a model in the list, as the back end has no request for a single one. */
const askModel = (listed: ModelItem) =>
  askModels({ search: listed.modelNo }, 1).then(({ data, ...rest }) => ({
    ...rest,
    data: data.result.find(({ modelNo }) => modelNo === listed.modelNo) ?? listed,
  }));
export const getModel = readsAside('GET_MODEL', askModel);

const texts = { modelNo: null, soLuong_Max: 'Sức chứa tối đa' };

/** Updates a model. All of its fields are sent, so colleagues' changes are merged in. */
export const putModelStart = sets(
  'PUT_MODEL_START',
  async (listed: ModelItem, typed: ModelItem, known: readonly ModelItem[]) => {
    const newest = (await askModel(listed)).data;
    return request<Answer>(MODELS, 'put', await withOthers(typed, known, newest, texts));
  },
);
