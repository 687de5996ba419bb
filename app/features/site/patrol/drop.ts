import dayjs from '@/utils/dates';

import type { PatrolProblemItem } from './types';

/** Request body that closes a problem. `search` is empty, as the lists are reloaded afterwards. */
export const dropOf = (problem: PatrolProblemItem, ghiChu = '') => ({
  ...problem,
  search: '',
  action: 'drop' as const,
  ghiChu,
  thoiGian: dayjs().format('YYYY-MM-DD'),
});
