import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker, handOver } from '@/store/workers';

import { getSHUQRCodeDetail } from './actions';
import { getLabel } from './services';

export const TracingSagas: WatcherList = [
  latest(getSHUQRCodeDetail, globalWorker(handOver(({ qrcode }) => getLabel(qrcode)))),
];
