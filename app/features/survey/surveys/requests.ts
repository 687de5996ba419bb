import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/sound';

import { planRequests } from '../plans/requests';
import type { PlanQuery } from '../plans/types';
import { PREFIX, SurveySlice } from './slice';
import { overviewReply, surveyPage } from './types';

const SURVEY_LIST_PLAN = main('surveys');
const SURVEY_OVERVIEW_ADMIN = main('surveys/overview');

export const askSurveys = (query: PlanQuery & { iPage: number }) =>
  told(surveyPage, request(SURVEY_LIST_PLAN, 'get', query));

export const surveyRequests = planRequests({
  prefix: PREFIX,
  slice: SurveySlice,
  stem: 'SURVEY',
  idName: 'idSurvey',
  addresses: {
    startStop: main('surveys/start-stop'),
    archive: main('surveys/archive'),
    remove: main('surveys'),
    units: main('surveys/units'),
  },
});

const { reads } = requestsOf(PREFIX, SurveySlice);

export const getSurvey_Detail_OverViewAdmin = reads('SURVEY_GET_DETAIL_OVERVIEW_ADMIN', (idSurvey: number) =>
  told(overviewReply, request(SURVEY_OVERVIEW_ADMIN, 'get', { idSurvey })),
);
