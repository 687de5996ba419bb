import { loadingSlice } from '@/store/loadingSlice';

import { DIMISS_ERROR, PREFIX } from '../types';
import type { BillHeaderRecord, BillLineItem, BillType } from './types';

/** Neither bill nor lines say whose they are, and the two kinds count alike. */
export const billKey = (type: BillType, id: number | string) => `${type} ${id}`;

export const BillApprovalSlice = loadingSlice(
  'billApproval',
  `${PREFIX}BILL_APPROVAL`,
  {
    /** The `billKey` of the bill held. */
    key: '',
    detailBill: [] as BillLineItem[],
    pheDuyet: null as BillHeaderRecord | null,
  },
  DIMISS_ERROR,
);
