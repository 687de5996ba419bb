export const PREFIX = 'app/features/approval/';

export const branch = { maCN: '', tenCN: '' };
export type ChiNhanh = typeof branch;

/** One confirm clears the error of every slice that shares the action. */
export const DIMISS_ERROR = `${PREFIX}DIMISS_ERROR`;
export const DISMISS_ERROR = `${PREFIX}DISMISS_ERROR`;
