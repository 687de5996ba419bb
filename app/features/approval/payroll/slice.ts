import { featureSlice } from '@/store/featureSlice';

/** Busy flag and error only: pay is shown by the screen that asked for it and kept nowhere. */
export const PayrollSlice = featureSlice('ApprovalSalary', {});
