import { latest, type WatcherList } from '@/store/watchers';
import { handOver, sliceWorker } from '@/store/workers';

import { scanQRCode } from '../lookUp';
import { searchInfomationWithQRCode } from './actions';
import { SearchInfomationSlice } from './slice';

export const SearchInfomationSagas: WatcherList = [
  latest(
    searchInfomationWithQRCode,
    sliceWorker(
      SearchInfomationSlice,
      handOver(({ param }) => scanQRCode(param)),
    ),
  ),
];
