import type { Period } from '@/components/dates/PeriodSheet';
import type { Branch } from '@/components/select/BranchField';
import dayjs from '@/utils/dates';

import type { ReceivingQuery } from './requests';

/** Initial period: from a month ago until tomorrow. */
export const lately = (): Period => ({
  from: dayjs().subtract(1, 'month'),
  to: dayjs().add(1, 'day'),
});

export const queryOf = ({ maCN }: Branch, { from, to }: Period, search = ''): ReceivingQuery => ({
  maCN,
  search,
  tuNgay: from.format('DD/MM/YYYY'),
  denNgay: to.format('DD/MM/YYYY'),
});
