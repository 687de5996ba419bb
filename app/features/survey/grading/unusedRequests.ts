/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { EmpGradingSlice } from './slice';
import { PREFIX } from './types';

const { reads } = requestsOf(PREFIX, EmpGradingSlice);

/** Results of a plan; the request below loads the individual marks, page by page. */
export const getReportEmpGrading = reads('EMP_GRADING_REPORT', (idEmpGrading: number) =>
  resultsAs([{} as object], request(Endpoints.SURVEY_GET_REPORT, 'get', { idEmpGrading })),
);
export const getReportListResponseEmpGrading = reads(
  'EMP_GRADING_REPORT_LIST_RESPONSE',
  (idEmpGrading: number, iPage: number) =>
    resultsAs(
      [{} as object],
      request(Endpoints.SURVEY_GET_REPORT_LIST_RESPONSE, 'get', { idEmpGrading, iPage }),
    ),
);
