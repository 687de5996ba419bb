import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { branch, PREFIX } from '../types';
import { BusinessPlanSlice } from './slice';
import { stageOf } from './stages';
import {
  type BangTinhFilter,
  type BangTinhId,
  material,
  type OpenPlan,
  planItem,
  planRecord,
  pricesOf,
  secondVariant,
} from './types';

const PLANS = `${Endpoints.APPROVAL}btgt`;

const { steps } = requestsOf(PREFIX, BusinessPlanSlice);
const pages = pagesOf(BusinessPlanSlice);

const onePlan = ({ maHang_ID }: BangTinhId) => fillUrl(`${PLANS}/{id}`, { id: maHang_ID });

export const getListBusinessPlanStart = pages('GET_LIST_BUSINESS_PLAN_START', 'listBangTinh', {
  ask: (query: BangTinhFilter, page) =>
    told({ listBangTinh: [planItem], listChiNhanh: [branch] }, request(PLANS, 'get', { ...query, page })),
  rowsOf: reply => reply.listBangTinh,
  idOf: plan => plan.maHang_ID,
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

export const askPlan = (query: BangTinhId) =>
  told(
    { bangTinh: planRecord, thongTinP2: maybe(secondVariant), bangTinhGiaThanh_ChiTiet: [material] },
    request(onePlan(query), 'get', query),
  );

/** An approval is whichever comes next. */
export const putBusinessPlanDetail = steps(
  'PUT_BUSINESS_PLAN_DETAIL',
  ({ maHang_ID }: OpenPlan, loaiPheDuyet: string) =>
    request<Answer>(onePlan({ maHang_ID }), 'put', { maHang_ID, loaiPheDuyet }),
  {
    restsOn: {
      read: ({ maHang_ID }) =>
        askPlan({ maHang_ID }).then(({ data }) => ({
          ...data.bangTinh,
          thongTinP2: data.thongTinP2,
          maHang_ID,
        })),
      seen: plan => [stageOf(plan), plan.deNghi_HuyDuyet, pricesOf(plan), pricesOf(plan.thongTinP2)],
    },
  },
);
