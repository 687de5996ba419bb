/*
 * Builds the requests that list, add and change models, all at one address. A single model is
 * found by searching the list for its code. A change reads the model afresh that way, settles
 * conflicts with what the user typed, and then sends the outcome.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { ModelManagerSlice } from './slice';
import { model, type ModelItem } from './types';

const MODELS = `${Endpoints.SMART_INVENTORY}danh-muc-suc-chua`;

const { readsInBackground, creates, updates } = requestsOf(PREFIX, ModelManagerSlice);
const pages = pagesOf(ModelManagerSlice);

const askModels = (query: { search: string }, page: number) =>
  responseAs({ result: [model] }, request(MODELS, 'get', { ...query, page }));

/**
 * Rows are identified by `modelNo`, since a model has no numeric id.
 */
export const getListModelStart = pages('GET_LIST_MODEL_START', 'listModel', {
  ask: askModels,
  rowsOf: ({ result }) => result,
  idOf: ({ modelNo }) => modelNo,
});

export const postModelStart = creates('POST_MODEL_START', (added: ModelItem) =>
  request<ServerMessage>(MODELS, 'post', added),
);

/** Finds a model in the list, as the back end has no request for a single one. */
const askModel = (listed: ModelItem) =>
  askModels({ search: listed.modelNo }, 1).then(({ data, ...rest }) => ({
    ...rest,
    data: data.result.find(({ modelNo }) => modelNo === listed.modelNo) ?? listed,
  }));
/**
 * Only the first page is searched, and the whole code must be equal, so AB12 isn't taken for AB1.
 * If no row matches, the model passed in is returned.
 */
export const getModel = readsInBackground('GET_MODEL', askModel);

const texts = { modelNo: null, soLuong_Max: 'Sức chứa tối đa' };

/** Updates a model. All of its fields are sent, so colleagues' changes are merged in. */
export const putModelStart = updates(
  'PUT_MODEL_START',
  async (listed: ModelItem, typed: ModelItem, known: readonly ModelItem[]) => {
    // Must come before the update: `resolveConflicts` needs the stored values beside the typed and
    // the known ones. If this read fails, nothing is sent.
    const newest = (await askModel(listed)).data;
    return request<ServerMessage>(MODELS, 'put', await resolveConflicts(typed, known, newest, texts));
  },
);
