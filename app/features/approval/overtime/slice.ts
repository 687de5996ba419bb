import { featureSlice } from '@/store/featureSlice';
import dayjs from '@/utils/dates';

import type { OTListFilter } from './types';

/** Requests are written some days ahead; those of the last days may still wait for a signature. */
const firstFilter = (): OTListFilter => ({
  donViID: null,
  fromDate: dayjs().subtract(7, 'day').format('DD/MM/YYYY'),
  toDate: dayjs().add(30, 'day').format('DD/MM/YYYY'),
});

export const OTListSlice = featureSlice('OTList', () => ({ filter: firstFilter() }));

export const OTDetailSlice = featureSlice('OTDetail', {});
