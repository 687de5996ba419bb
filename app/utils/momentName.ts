import dayjs from './dates';

/** Name for a file that is created on the phone: date and time. */
export const momentName = () => dayjs().format('YYYYMM_dd_HH_mm_ss');
