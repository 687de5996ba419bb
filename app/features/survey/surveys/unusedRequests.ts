/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from './requests';
import { SurveySlice } from './slice';

const { reads } = requestsOf(PREFIX, SurveySlice);

/** A page of what people have answered. */
export const getReportListResponseSurvey = reads(
  'SURVEY_REPORT_LIST_RESPONSE',
  (idSurvey: number, iPage: number) =>
    resultsAs([{} as object], request(Endpoints.SURVEY_GET_REPORT_LIST_RESPONSE, 'get', { idSurvey, iPage })),
);
