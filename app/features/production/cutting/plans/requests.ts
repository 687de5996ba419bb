import type { Branch } from '@/components/select/BranchField';
import { main } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { strictlyEncoded } from '@/services/strictlyEncoded';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { type KeHoachCatItem, keHoachCatItem, PREFIX } from '../types';
import { CutCreateSlice, CutPlanSlice } from './slice';
import { cutOrderItem, ghepCoItem, planPictures, soDoItem } from './types';

const PLANS = main('cutting/plans');

const { reads } = requestsOf(PREFIX, CutPlanSlice);
export const getListChiNhanh = reads('CUTTING_PLAN_GET_BRANCH', () =>
  told([{ maCN: '', tenCN: '' }] as Branch[], request(main('cutting/branches'))),
);

const create = requestsOf(PREFIX, CutCreateSlice);
export const getCutOrders = create.reads('CUTTING_CREATE_GET_ORDERS', () =>
  told([cutOrderItem], request(main('cutting/orders'))),
);
export const loadSoDoGhepCo = create.reads(
  'CUTTING_CREATE_GET_SODO_GHEPCO',
  (maHang: string, maChiNhanh: string) =>
    told(
      { listGhepCo: [ghepCoItem], listSoDo: [soDoItem] },
      request(main('cutting/markers'), 'get', { maHang, maChiNhanh }),
    ),
);

export const askPlans = (maChiNhanh: string, ngay: string) =>
  told([keHoachCatItem], request(PLANS, 'get', { maChiNhanh, ngay }));

export const askPictures = (id_SoDo: number, id_GhepCo_KeHoach: number) =>
  told(planPictures, request(main('cutting/pictures'), 'get', { id_SoDo, id_GhepCo_KeHoach }));

export const savePlan = (plan: KeHoachCatItem) =>
  request<void>(
    PLANS,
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
