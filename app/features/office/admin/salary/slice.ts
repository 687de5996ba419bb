import { featureSlice } from '@/store/featureSlice';

/** Busy flag and errors only: other people's pay is kept by the screen that shows it, and as long as that. */
export const AdminSalarySlice = featureSlice('AdminSalary', {});
