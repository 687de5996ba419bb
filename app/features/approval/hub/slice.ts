import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import type { BillSummaryItem } from '../bills/types';
import { DIMISS_ERROR, PREFIX } from '../types';

export const HomeApprovalSlice = loadingSlice(
  'homeApproval',
  `${PREFIX}HOME_APPROVAL`,
  {
    /** The numbers of the user's approval rights. */
    permission: [] as number[],
    listBill: emptyPage<BillSummaryItem>(),
  },
  DIMISS_ERROR,
);
