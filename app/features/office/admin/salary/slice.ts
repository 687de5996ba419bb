import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

/** Busy flag and errors only: other people's pay is kept by the screen that shows it, and as long as that. */
export const AdminSalarySlice = featureSlice('AdminSalary', PREFIX, 'ADMIN_SALARY', {});
