import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const BillApprovalSlice = featureSlice('BillApproval', PREFIX, 'BILL_APPROVAL', {});
