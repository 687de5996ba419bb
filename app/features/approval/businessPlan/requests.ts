import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { branch, PREFIX } from '../types';
import { BusinessPlanSlice } from './slice';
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

const onePlan = ({ maHang_ID }: BangTinhId) => fillUrl(`${PLANS}/{id}`, { id: maHang_ID });

export const askPlans = (query: BangTinhFilter & { page: number }) =>
  told({ listBangTinh: [planItem], listChiNhanh: [branch] }, request(PLANS, 'get', query));

export const askPlan = (query: BangTinhId) =>
  told(
    { bangTinh: planRecord, thongTinP2: maybe(secondVariant), bangTinhGiaThanh_ChiTiet: [material] },
    request(onePlan(query), 'get', query),
  );

export const putBusinessPlanDetail = requestsOf(PREFIX, BusinessPlanSlice).steps(
  'PUT_BUSINESS_PLAN_DETAIL',
  (decision: BangTinhDecision) => request<Answer>(onePlan(decision), 'put', decision),
);
