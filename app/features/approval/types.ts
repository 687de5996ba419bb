export const PREFIX = 'app/features/approval/';

export const branch = { maCN: '', tenCN: '' };
export type ChiNhanh = typeof branch;
