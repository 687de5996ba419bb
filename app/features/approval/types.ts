export type { Branch as ChiNhanh } from '@/components/select/BranchField';

export const PREFIX = 'app/features/approval/';

/** One confirm clears the error of every slice that shares the action. */
export const DIMISS_ERROR = `${PREFIX}DIMISS_ERROR`;
export const DISMISS_ERROR = `${PREFIX}DISMISS_ERROR`;
