import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import { getReportTrafficLight_Excel } from './actions';
import { reportOf } from './report';

export const TrafficReportSagas: WatcherList = [
  latest(
    getReportTrafficLight_Excel,
    globalWorker(function* (month) {
      yield* shareReport(reportOf(month));
    }),
  ),
];
