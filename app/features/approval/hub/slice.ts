import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { BillSummaryItem } from '../bills/types';

export const HomeApprovalSlice = featureSlice('HomeApproval', {
  /** The numbers of the user's approval rights. */
  permission: [] as number[],
  listBill: emptyPage<BillSummaryItem>(),
});
