import { featureSlice } from '@/store/featureSlice';

export const PREFIX = 'app/features/emp_grading/';

export const EmpGradingSlice = featureSlice('EmpGrading', PREFIX, 'EMP_GRADING', {});
