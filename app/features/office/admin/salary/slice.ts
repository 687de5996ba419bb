import { featureSlice } from '@/store/featureSlice';

/** Only the loading state and errors: other people's salaries are kept in the screen, and only while it is open. */
export const AdminSalarySlice = featureSlice('AdminSalary', {});
