import { featureSlice } from '@/store/featureSlice';

export const BillApprovalSlice = featureSlice('BillApproval', {});
