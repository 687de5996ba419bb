import dayjs from '@/utils/dates';

import type { PatrolProblemItem } from './types';

/** What closes a problem; the lists are read anew after it, so nothing is searched for. */
export const dropOf = (problem: PatrolProblemItem, ghiChu = '') => ({
  ...problem,
  search: '',
  action: 'drop' as const,
  ghiChu,
  thoiGian: dayjs().format('YYYY-MM-DD'),
});
