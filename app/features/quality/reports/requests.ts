import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/sound';

import { Endpoints } from '../endpoints';
import { PREFIX } from '../types';
import { errorDetail, hourReport, type PlaceQuery, type ReportQuery, teamError } from './types';

const { reads } = requestsOf(PREFIX);

type TeamQuery = ReportQuery & { phongBanID: number };

/** The errors found on the garments of a sewing team. */
export const getReportToMay = reads('QC_REPORT_TEAM', (query: TeamQuery) =>
  told([teamError], request(Endpoints.QC_LINE_REPORT_TO_MAY, 'get', query)),
);

/** The parts on which one of them was found. */
export const getChiTietMaLoi = reads('QC_REPORT_TEAM_ERROR', (maLoi: number, query: TeamQuery) =>
  told([errorDetail], request(fillUrl(Endpoints.QC_LINE_REPORT_MA_LOI, { maLoi }), 'get', query)),
);

export const getReportHour = reads('QC_REPORT_HOUR', (query: PlaceQuery) =>
  told(hourReport, request(Endpoints.QC_LINE_REPORT_HOUR, 'get', query)),
);
