import { Strings } from '@/i18n';
import type { Day } from '@/utils/dates';

import type { DryingTime } from './types';

export interface Times {
  start: Day;
  end: Day;
}

const SENT = 'DD/MM/YYYY HH:mm';

export const timesRefusal = ({ start, end }: Times) =>
  start.isBefore(end, 'minute') ? undefined : Strings.screens.calendar.errors.invalidEndTime;

export function timesToSend({ start, end }: Times): DryingTime {
  const thoiGian_KetThucThucTe = end.format(SENT);
  return {
    thoiGian_BatDau: start.format(SENT),
    thoiGian_KetThucThucTe,
    thoiGian_TieuChuan: thoiGian_KetThucThucTe,
  };
}
