import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { APPROVAL } from '../endpoints';
import type {
  BillDecision,
  BillFilter,
  BillHeaderRecord,
  BillLineItem,
  BillSummaryItem,
  BillType,
} from './types';

const APPROVAL_LISTBILL = `${APPROVAL}list-bill`;
const bills: Record<BillType, string> = { PXVT: `${APPROVAL}pxvt/{id}`, PXTP: `${APPROVAL}pxtp/{id}` };

export const getList = (query: BillFilter & { page: number }) =>
  request<{ result: BillSummaryItem[] }>(APPROVAL_LISTBILL, 'get', query);

export const getBill = (type: BillType, id: number | string) =>
  request<{ result: BillLineItem[]; pheDuyet?: BillHeaderRecord }>(fillUrl(bills[type], { id }));

export const putBill = (type: BillType, decision: BillDecision) =>
  request<Reply>(fillUrl(bills[type], { id: decision.phieuXuatID }), 'put', decision);
