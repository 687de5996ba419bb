import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { refuseUnseen } from '@/services/withStep';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { branch, PREFIX } from '../types';
import { BusinessPlanSlice } from './slice';
import { stageOf } from './stages';
import {
  type BangTinhDecision,
  type BangTinhFilter,
  type BangTinhId,
  material,
  planItem,
  planRecord,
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

/** An approval is whichever comes next: that may be another by now than the one the user has seen. */
async function ifStillThere(decision: BangTinhDecision) {
  const { maHang_ID, trangThai } = decision;
  const { bangTinh, thongTinP2 } = (await askPlan({ maHang_ID })).data;
  refuseUnseen(stageOf({ ...bangTinh, thongTinP2 }) !== trangThai);
  return decision;
}
export const putBusinessPlanDetail = steps('PUT_BUSINESS_PLAN_DETAIL', (decision: BangTinhDecision) =>
  request<Answer>(onePlan(decision), 'put', ifStillThere(decision)),
);
