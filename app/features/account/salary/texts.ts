/**
 * Vietnamese titles for the pay slip and the yearly reward.
 */
export const texts = { details: 'Phiếu lương', reward: 'Thưởng năm' };
