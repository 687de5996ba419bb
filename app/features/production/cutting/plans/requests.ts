/*
 * Sends the requests about cutting plans and describes their answers. Two are wrapped as read
 * actions, one bound to the slice of the list and one to that of the form. The others are plain
 * functions: the sagas call them and put the results into the store themselves.
 */
import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { strictlyEncoded } from '@/services/strictlyEncoded';
import { requestsOf } from '@/store/requests';

import { branchItem, type KeHoachCatItem, keHoachCatItem, PREFIX } from '../types';
import { CutCreateSlice, CutPlanSlice } from './slice';
import { cutOrder, planPictures } from './types';

const { reads } = requestsOf(PREFIX, CutPlanSlice);
export const getListChiNhanh = reads('CUTTING_PLAN_GET_BRANCH', () =>
  responseAs([branchItem], request(Endpoints.CUTTING_CHI_NHANH)),
);

const create = requestsOf(PREFIX, CutCreateSlice);
export const loadSoDoGhepCo = create.reads(
  'CUTTING_CREATE_GET_SODO_GHEPCO',
  (maHang: string, maChiNhanh: string) =>
    responseAs(cutOrder, request(Endpoints.CUTTING_SODO_GHEPCO, 'get', { maHang, maChiNhanh })),
);

export const askPlans = (maChiNhanh: string, ngay: string) =>
  responseAs([keHoachCatItem], request(Endpoints.CUTTING_PLAN_DATE, 'get', { maChiNhanh, ngay }));

export const askPictures = (id_SoDo: number, id_GhepCo_KeHoach: number) =>
  responseAs(planPictures, request(Endpoints.SPREADING_GET_IMAGE, 'get', { id_SoDo, id_GhepCo_KeHoach }));

/**
 * `planOf` puts the typed number of layers into `soLaKeHoach_Ngay` and sets `soLaKeHoach` to 0, so
 * the former is what goes out as `soLa_KeHoach`. The colour, which users can type freely, is the
 * one field that passes through `strictlyEncoded`.
 */
export const savePlan = (plan: KeHoachCatItem) =>
  request<void>(
    Endpoints.CUTTING_KEHOACH_SODO_SAVE,
    'post',
    formBody([
      ['id_GhepCo_KeHoach', plan.id_GhepCo_KeHoach],
      ['id_SoDo', plan.id_SoDo],
      ['ngay', plan.ngay],
      ['tenMau_SanPham', strictlyEncoded(plan.tenMau_SanPham)],
      ['soLa_KeHoach', plan.soLaKeHoach_Ngay],
      ['dauBan', plan.dauBan],
      ['xacNhan', plan.xacNhan],
    ]),
  );
