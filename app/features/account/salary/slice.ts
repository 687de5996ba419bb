import { featureSlice } from '@/store/featureSlice';

/** Busy flags and errors only: pay is shown by the screen that asked for it and kept nowhere. */
export const SalarySlice = featureSlice('Salary', {});
export const SalaryMonthSlice = featureSlice('SalaryMonth', {});
export const RewardYearSlice = featureSlice('RewardYear', {}, { creators: 'Reward' });
export const EPAYSlice = featureSlice('EPAY', {});
