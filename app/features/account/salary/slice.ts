import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from './types';

/** Busy flags and errors only: pay is shown by the screen that asked for it and kept nowhere. */
export const SalarySlice = featureSlice('Salary', PREFIX, 'SALARY', {});
export const SalaryMonthSlice = featureSlice('SalaryMonth', PREFIX, 'SALARY_MONTH', {});
export const RewardYearSlice = featureSlice('Reward', PREFIX, 'REWARD_YEAR', {});
export const EPAYSlice = featureSlice('EPAY', PREFIX, 'EPAY', {});
