import { formatDate } from '@/utils/dates';

import type { AppointmentItem, CustomerInOutItem } from './types';

export const MOMENT = 'HH:mm DD/MM/YYYY';

/** When a party came, or is expected; and when it left. */
export const timesOf = ({
  thoiGian,
  thoiGianVao,
  thoiGianRa,
}: Pick<CustomerInOutItem, 'thoiGian' | 'thoiGianVao' | 'thoiGianRa'>) =>
  [thoiGianVao || thoiGian, thoiGianRa]
    .map(moment => formatDate(moment, 'HH:mm'))
    .filter(Boolean)
    .join(' → ');

/** The remaining days come from the back end, not from the phone's clock. */
export const isExpired = ({ thoiHan_ConLai }: Pick<AppointmentItem, 'thoiHan_ConLai'>) =>
  (thoiHan_ConLai ?? 0) < 0;
