import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

/** Busy flag and error only: pay is shown by the screen that asked for it and kept nowhere. */
export const PayrollSlice = featureSlice('ApprovalSalary', PREFIX, 'APPROVAL_SALARY', {});
