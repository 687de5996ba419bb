import dayjs from './dates';

/** What files made on the phone are called. */
export const momentName = () => dayjs().format('YYYYMM_dd_HH_mm_ss');
