/*
 * Turns the two export actions into shared spreadsheets, each taking its request from `reportOf`.
 */
import { shareReport } from '@/store/shareReport';
import { latest, type WatcherList } from '@/store/watchers';
import { globalWorker } from '@/store/workers';

import { getReportTrafficLight_Excel, getReportTrafficLight_Excel1 } from './actions';
import { reportOf } from './report';

export const TrafficReportSagas: WatcherList = [
  latest(
    getReportTrafficLight_Excel,
    globalWorker(function* (month) {
      yield* shareReport(reportOf(month));
    }),
  ),
  latest(
    getReportTrafficLight_Excel1,
    globalWorker(function* (month) {
      // Leaves out the POST method and the body; month, year and `maNS` still travel in the query
      // of the URL.
      const { url, name, title } = reportOf(month);
      yield* shareReport({ url, name, title });
    }),
  ),
];
