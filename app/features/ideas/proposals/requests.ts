import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import { type IdeaForm, uploadsOf } from './rules';
import { IdeasDetailSlice, IdeasSlice } from './slice';
import { categories, goldList, ideaDetail, rated, type Rating, registered, type Registration } from './types';

const IDEAS_GOLD_LIST = main('ideas/gold');
const IDEAS_DETAIL = main('ideas/detail');
const IDEAS_LIST_NGACH = main('ideas/categories');
const IDEAS_DANH_GIA = main('ideas/rate');
const IDEAS_DANG_KY_SU_DUNG = main('ideas/uses');
const IDEAS_HUY_DANG_KY_SU_DUNG = main('ideas/uses/withdraw');
const IDEAS_DELETE = main('ideas/{id}/delete');
const IDEAS_TAO_MOI = main('ideas');
const IDEAS_EDIT_BY_ID = main('ideas/edit');

const lists = requestsOf(PREFIX, IdeasSlice);
const { reads, readsInPlace, adds } = requestsOf(PREFIX, IdeasDetailSlice);

export const getGoldList = lists.reads('IDEAS_GET_GOLD_LIST', (thang: number, nam: number) =>
  told(goldList, request(IDEAS_GOLD_LIST, 'get', { thang, nam })),
);

export const getIdeasDetail = reads('IDEAS_DETAIL_GET_DETAIL', (idYTuong: number) =>
  told(ideaDetail, request(IDEAS_DETAIL, 'get', { idYTuong })),
);

export const getListNgachYTuong = readsInPlace('IDEAS_DETAIL_GET_LIST_NGACH', () =>
  told(categories, request(IDEAS_LIST_NGACH)),
);

export const onChangeDanhGiaYTuong = adds('IDEAS_DETAIL_DANH_GIA', (rating: Rating) =>
  told(rated, request(IDEAS_DANH_GIA, 'post', rating)),
);

export const onChangeDangKySuDungYTuong = adds('IDEAS_DETAIL_DANG_KY_SU_DUNG', (added: Registration) =>
  told(registered, request(IDEAS_DANG_KY_SU_DUNG, 'post', added)),
);

/** Here `nguoiTao` is the author's name, not the code. */
export const onChangeHuyDangKySuDungYTuong = adds(
  'IDEAS_DETAIL_HUY_DANG_KY_SU_DUNG',
  (withdrawn: Registration & { tieude: string }) =>
    request<void>(IDEAS_HUY_DANG_KY_SU_DUNG, 'post', withdrawn),
);

export const deleteIdea = adds('IDEAS_DETAIL_DELETE', (id: number) =>
  request<void>(fillUrl(IDEAS_DELETE, { id }), 'post'),
);

/** Without a number it is a new idea. Files that are stored and not sent again are dropped. */
export const addIdeas = adds('IDEAS_ADD_NEW', (form: IdeaForm, idYTuong_edit: number | undefined) =>
  request<void>(
    idYTuong_edit ? IDEAS_EDIT_BY_ID : IDEAS_TAO_MOI,
    'post',
    formBody([
      ...uploadsOf(form).map((file): FormField => ['files', file]),
      ['tieuDe', form.tieuDe.trim()],
      ['noiDung', form.noiDung.trim()],
      ['idYTuong_edit', idYTuong_edit],
    ]),
  ),
);
