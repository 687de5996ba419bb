import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { type IdeaForm, uploadsOf } from './rules';
import { IdeasDetailSlice, IdeasSlice } from './slice';
import {
  categories,
  goldList,
  ideaDetail,
  ideaPage,
  rated,
  type Rating,
  registered,
  type Registration,
  scorePage,
} from './types';

const lists = requestsOf(PREFIX, IdeasSlice);
const { reads, readsInPlace, creates, deletes, updates } = requestsOf(PREFIX, IdeasDetailSlice);

export interface IdeasQuery {
  /** "all", "da_duyet", "cho_duyet", "me" or "chi_nhanh". */
  type: string;
  /** Empty for all units. */
  maChiNhanh: string;
}

export const offersComments = Endpoints.IDEAS_COMMENTS !== '';

const askIdeas = (query: IdeasQuery, iPage: number) =>
  responseAs(ideaPage, request(Endpoints.IDEAS_LIST, 'get', { ...query, iPage }));

export const getListIdeas = pagesOf(IdeasSlice)('IDEAS_GET_LIST', 'data', {
  ask: askIdeas,
  rowsOf: ({ results }) => results,
  idOf: ({ id_Ytuong }) => id_Ytuong,
});

export const askPoints = (id: number, iPage: number) =>
  responseAs(scorePage, request(Endpoints.IDEAS_DETAIL_DIEM_LIST, 'get', { id, iPage }));

export const getGoldList = lists.reads('IDEAS_GET_GOLD_LIST', (thang: number, nam: number) =>
  responseAs(goldList, request(Endpoints.IDEAS_GOLD_LIST, 'get', { thang, nam })),
);

export const getIdeasDetail = reads('IDEAS_DETAIL_GET_DETAIL', (idYTuong: number) =>
  responseAs(ideaDetail, request(Endpoints.IDEAS_DETAIL, 'get', { idYTuong })),
);

export const getListNgachYTuong = readsInPlace('IDEAS_DETAIL_GET_LIST_NGACH', () =>
  responseAs(categories, request(Endpoints.IDEAS_LIST_NGACH)),
);

export const onChangeDanhGiaYTuong = updates('IDEAS_DETAIL_DANH_GIA', (rating: Rating) =>
  responseAs(rated, request(Endpoints.IDEAS_DANH_GIA, 'post', rating)),
);

export const onChangeDangKySuDungYTuong = updates('IDEAS_DETAIL_DANG_KY_SU_DUNG', (added: Registration) =>
  responseAs(registered, request(Endpoints.IDEAS_DANG_KY_SU_DUNG, 'post', added)),
);

/** Here `nguoiTao` is the author's name, not the code. */
export const onChangeHuyDangKySuDungYTuong = deletes(
  'IDEAS_DETAIL_HUY_DANG_KY_SU_DUNG',
  (withdrawn: Registration & { tieude: string }) =>
    request<void>(Endpoints.IDEAS_HUY_DANG_KY_SU_DUNG, 'post', withdrawn),
);

export const deleteIdea = deletes('IDEAS_DETAIL_DELETE', (id: number) =>
  request<void>(fillUrl(Endpoints.IDEAS_DELETE, { id }), 'post'),
);

const fieldsOf = (form: IdeaForm): FormField[] => [
  ...uploadsOf(form).map((file): FormField => ['files', file]),
  ['tieuDe', form.tieuDe.trim()],
  ['noiDung', form.noiDung.trim()],
];

const changed = (form: IdeaForm, idYTuong_edit: number) =>
  formBody([...fieldsOf(form), ['idYTuong_edit', idYTuong_edit]]);

export const addIdeas = creates('IDEAS_ADD_NEW', (form: IdeaForm) =>
  request<void>(Endpoints.IDEAS_TAO_MOI, 'post', formBody(fieldsOf(form))),
);
/** Saved files that the form doesn't contain any more are deleted. */
export const editIdeas = updates('IDEAS_ADD_EDIT', (form: IdeaForm, idYTuong_edit: number) =>
  request<void>(Endpoints.IDEAS_EDIT_BY_ID, 'post', changed(form, idYTuong_edit)),
);
