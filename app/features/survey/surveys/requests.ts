import { main } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
import { fileUrl } from '@/utils/fileUrl';
import type { Photo } from '@/utils/photos';

import { planRequests } from '../plans/requests';
import type { PlanQuery } from '../plans/types';
import { PREFIX, SurveySlice } from './slice';
import {
  overviewReply,
  questionKinds,
  questionsReply,
  reportReply,
  type SavedSurvey,
  SURVEY_MEAL,
  type SurveyAnswerItem,
  surveyKinds,
  surveyPage,
  type WholeSurvey,
} from './types';

const SURVEY_LIST_PLAN = main('surveys');
const SURVEY_OVERVIEW_ADMIN = main('surveys/overview');
const SURVEY_OVERVIEW_MEAL = main('surveys/meal/overview');
const SURVEY_DETAIL_BY_USER = main('surveys/questions');
const SURVEY_DETAIL_SAMPLE_MEAL = main('surveys/meal/questions');
const SURVEY_GET_TYPE_QUESTION = main('surveys/question-types');
const SURVEY_GET_LIST_LOAI_V2 = main('surveys/kinds');
const SURVEY_RESPONSE = main('surveys/answers');
const SURVEY_ADD = main('surveys');
const SURVEY_EDIT_V3 = main('surveys/edit');
const SURVEY_GET_REPORT = main('surveys/report');
const SURVEY_EXPORT_REPORT = main('surveys/report/mail');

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

const { reads, readsInPlace, adds, sets } = requestsOf(PREFIX, SurveySlice);

export const askOverview = (idSurvey: number | undefined, type?: string) =>
  type === SURVEY_MEAL
    ? told(overviewReply, request(SURVEY_OVERVIEW_MEAL, 'get', { idSurvey }))
    : told(overviewReply, request(SURVEY_OVERVIEW_ADMIN, 'get', { idSurvey, type }));

export const askQuestions = (idSurvey: number | undefined, responseUser: string, type?: string) =>
  told(
    questionsReply,
    request(type === SURVEY_MEAL ? SURVEY_DETAIL_SAMPLE_MEAL : SURVEY_DETAIL_BY_USER, 'get', {
      idSurvey,
      responseUser,
    }),
  );

export const getSurvey_Detail_OverViewAdmin = reads('SURVEY_GET_DETAIL_OVERVIEW_ADMIN', (idSurvey: number) =>
  askOverview(idSurvey),
);

/**
 * A survey with its questions, and what `responseUser` has answered; nobody's answers where that is empty. The template
 * for meals has no number, and `type` tells it and samples from the rest.
 */
export const getDetailByUserSurvey = reads(
  'SURVEY_DETAIL_BY_USER',
  async (idSurvey: number | undefined, responseUser: string, type: string | undefined) => {
    const [overview, { data, ...reply }] = await Promise.all([
      askOverview(idSurvey, type),
      askQuestions(idSurvey, responseUser, type),
    ]);
    return { ...reply, data: { ...overview.data.results, questions: data.results } as WholeSurvey };
  },
);

export const getTypeQuestionSurvey = readsInPlace('SURVEY_TYPE_QUESTION', () =>
  told(questionKinds, request(SURVEY_GET_TYPE_QUESTION)),
);

export const getList_Type_Survey = readsInPlace('SURVEY_LIST_LOAI', () =>
  told(surveyKinds, request(SURVEY_GET_LIST_LOAI_V2)),
);

export const onResponseSurvey = adds('SURVEY_RESPONSE', (idSurvey: number, questions: SurveyAnswerItem[]) =>
  request<unknown>(SURVEY_RESPONSE, 'post', { idSurvey, questions }),
);

const saves = (name: string, address: string) =>
  adds(name, (survey: SavedSurvey, picture: Photo | undefined) =>
    request<unknown>(
      address,
      'post',
      formBody([
        // A stored one goes along by its address.
        ['file', picture && { ...picture, ...(picture.saved && { name: fileUrl(picture.uri) }) }],
        ['data', JSON.stringify(survey)],
      ]),
    ),
  );
export const onAddSurvey = saves('SURVEY_ADD', SURVEY_ADD);
/** Replaces it with all its questions. */
export const onEditSurvey = saves('SURVEY_EDIT', SURVEY_EDIT_V3);

export const getReportSurvey = reads('SURVEY_REPORT', (idSurvey: number) =>
  told(reportReply, request(SURVEY_GET_REPORT, 'get', { idSurvey })),
);

/** Has the report sent by e-mail; 1 where it went out. */
export const onExportReportSurvey = sets('SURVEY_EXPORT_REPORT', (idSurvey: number, toMail: string) =>
  told({ results: 0 }, request(SURVEY_EXPORT_REPORT, 'get', { idSurvey, toMail })),
);
