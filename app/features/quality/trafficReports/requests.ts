/*
 * Reads the traffic light results of a day or of a month, both wrapped in `results`. The date or
 * month is sent as ready-made text, so callers must format it themselves, and the rows are matched
 * against the example shapes in `types`.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { monthOfPerson, trafficLight } from './types';

const { reads } = requestsOf(PREFIX);

/** Results of a day, "DD/MM/YYYY". */
export const getReportTrafficLight_ByMocGio = reads('QC_TRAFFIC_LIGHT_DAY', (date: string) =>
  responseAs(
    { results: [trafficLight] },
    request(Endpoints.QC_TRAFFIC_LIGHT_REPORT_BY_MOC_GIO, 'get', { date }),
  ),
);

/** Results of a month, "M-YYYY". */
export const getReportTrafficLight_ByMonth = reads('QC_TRAFFIC_LIGHT_MONTH', (monthYear: string) =>
  responseAs(
    { results: [monthOfPerson] },
    request(Endpoints.QC_TRAFFIC_LIGHT_REPORT_BY_MONTH, 'get', { monthYear }),
  ),
);
