import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { allSeen, responseToSign } from '@/store/staleCheck';

import { branch, PREFIX } from '../types';
import { BusinessPlanSlice } from './slice';
import {
  type BangTinhFilter,
  type BangTinhId,
  material,
  type OpenPlan,
  planItem,
  planRecord,
  secondVariant,
} from './types';

const PLANS = `${Endpoints.APPROVAL}btgt`;

const { transitions } = requestsOf(PREFIX, BusinessPlanSlice);
const pages = pagesOf(BusinessPlanSlice);

const onePlan = ({ maHang_ID }: BangTinhId) => fillUrl(`${PLANS}/{id}`, { id: maHang_ID });

export const getListBusinessPlanStart = pages('GET_LIST_BUSINESS_PLAN_START', 'listBangTinh', {
  ask: (query: BangTinhFilter, page) =>
    responseAs(
      { listBangTinh: [planItem], listChiNhanh: [branch] },
      request(PLANS, 'get', { ...query, page }),
    ),
  rowsOf: reply => reply.listBangTinh,
  idOf: plan => plan.maHang_ID,
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

export const askPlan = (query: BangTinhId) =>
  responseToSign(
    { bangTinh: planRecord, thongTinP2: maybe(secondVariant), bangTinhGiaThanh_ChiTiet: [material] },
    'bangTinh',
    request(onePlan(query), 'get', query),
  );

/** An approval is always for the next stage, so the request doesn't name the stage. */
export const putBusinessPlanDetail = transitions(
  'PUT_BUSINESS_PLAN_DETAIL',
  ({ maHang_ID }: OpenPlan, loaiPheDuyet: string) =>
    request<ServerMessage>(onePlan({ maHang_ID }), 'put', { maHang_ID, loaiPheDuyet }),
  {
    staleCheck: {
      read: ({ maHang_ID }) =>
        askPlan({ maHang_ID }).then(({ data }) => ({
          ...data.bangTinh,
          thongTinP2: data.thongTinP2,
          maHang_ID,
        })),
      compareBy: allSeen,
    },
  },
);
