/*
 * Defines the requests behind the survey screens: listing, loading, answering, saving, reporting
 * and managing surveys. The plain `ask…` functions fetch and shape one reply, and the exported
 * actions combine them and tie them to the survey slice. Several loads join the overview, the
 * questions and the survey's entry in the list, since no single reply holds everything. They
 * differ in which of these parts may fail. Saving sends the whole survey with its picture as one
 * form.
 */
import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { throwIfRefused } from '@/services/throwIfRefused';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { fileUrl } from '@/utils/fileUrl';
import type { Photo } from '@/utils/photos';

import { findPlan, plansBy } from '../plans/lists';
import { planRequests } from '../plans/requests';
import type { PlanQuery } from '../plans/types';
import { SurveySlice } from './slice';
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

export const PREFIX = 'app/features/survey/';

export const askSurveys = (query: PlanQuery & { iPage: number }) =>
  responseAs(surveyPage, request(Endpoints.SURVEY_LIST_PLAN, 'get', query));

export const getListSurveyPlan = pagesOf(SurveySlice)(
  'SURVEY_GET_LIST',
  'data',
  plansBy('idSurvey', askSurveys),
);

/**
 * Looks the survey up through the list request, for facts that are taken from its list entry, such
 * as whether it is running.
 */
const findSurvey = (idSurvey: number) => findPlan('idSurvey', idSurvey, askSurveys);

/**
 * Meals have an address of their own, so `type` is sent only to the general one.
 */
export const askOverview = (idSurvey: number | undefined, type?: string) =>
  type === SURVEY_MEAL
    ? responseAs(overviewReply, request(Endpoints.SURVEY_OVERVIEW_MEAL, 'get', { idSurvey }))
    : responseAs(overviewReply, request(Endpoints.SURVEY_OVERVIEW_ADMIN, 'get', { idSurvey, type }));

export const surveyRequests = planRequests({
  prefix: PREFIX,
  slice: SurveySlice,
  stem: 'SURVEY',
  idName: 'idSurvey',
  // Gives `undefined`, not false, if the survey isn't found.
  askRunning: async id => (await findSurvey(id))?.isRunning,
  addresses: {
    startStop: Endpoints.SURVEY_START_STOP,
    archive: Endpoints.SURVEY_ARCHIVE,
    remove: Endpoints.SURVEY_DELETE,
    units: Endpoints.SURVEY_GET_BPTN_ALL,
  },
});

const { reads, readsInPlace, creates, sends, updates } = requestsOf(PREFIX, SurveySlice);

/**
 * An empty `responseUser` is passed when a survey is loaded for editing, where nobody's answers
 * are wanted.
 */
export const askQuestions = (idSurvey: number | undefined, responseUser: string, type?: string) =>
  responseAs(
    questionsReply,
    request(
      type === SURVEY_MEAL ? Endpoints.SURVEY_DETAIL_SAMPLE_MEAL : Endpoints.SURVEY_DETAIL_BY_USER,
      'get',
      {
        idSurvey,
        responseUser,
      },
    ),
  );

export const getSurvey_Detail_OverViewAdmin = reads(
  'SURVEY_GET_DETAIL_OVERVIEW_ADMIN',
  async (idSurvey: number) => {
    // Both requests run at once. A failed lookup in the list only leaves `listed` undefined,
    // whereas a failed overview fails the whole load.
    const [{ data, ...reply }, listed] = await Promise.all([
      askOverview(idSurvey),
      findSurvey(idSurvey).catch(() => undefined),
    ]);
    return { ...reply, data: { ...data.results, listed } };
  },
);

/**
 * Loads a survey for `responseUser` to answer. Only the questions are needed: the other requests may fail, for
 * example because only managers may see the overview.
 */
export const getSurveyToAnswer = reads('SURVEY_TO_ANSWER', async (idSurvey: number, responseUser: string) => {
  const [{ data, ...reply }, overview, listed] = await Promise.all([
    askQuestions(idSurvey, responseUser),
    askOverview(idSurvey).catch(() => undefined),
    findSurvey(idSurvey).catch(() => undefined),
  ]);
  // The files that come with the questions are used when the overview is missing or has none
  // defined.
  const { survey, files = data.file } = overview?.data.results ?? {};
  // Without an overview, the title comes from the list and the content stays empty. If the list
  // has failed too, both are empty.
  const { tieuDe = '', noiDung = '' } = survey ?? { tieuDe: listed?.tieuDe };
  return {
    ...reply,
    data: { tieuDe, noiDung, files, isRunning: listed?.isRunning, questions: data.results },
  };
});

/**
 * Loads a survey with its questions, to edit it or to base a new one on it. `type` is set for templates and
 * samples; the template for meals has no ID.
 */
export const getDetailByUserSurvey = reads(
  'SURVEY_DETAIL_BY_USER',
  async (idSurvey: number | undefined, type: string | undefined) => {
    // Templates and samples have a `type` and a new survey has no ID; neither is looked up in the
    // list.
    const isStored = idSurvey !== undefined && type === undefined;
    // Unlike in `getSurveyToAnswer`, a failed overview rejects the load. Saving replaces the whole
    // survey, so a form without its title, content or units would overwrite them.
    const [overview, { data, ...reply }, listed] = await Promise.all([
      askOverview(idSurvey, type),
      askQuestions(idSurvey, '', type),
      isStored ? findSurvey(idSurvey).catch(() => undefined) : undefined,
    ]);
    // `answered` stays undefined for templates and when the lookup fails, so it doesn't prove that
    // nobody has answered.
    const whole: WholeSurvey = {
      ...overview.data.results,
      questions: data.results,
      answered: listed?.countAnswerUser,
    };
    return { ...reply, data: whole };
  },
);

export const getTypeQuestionSurvey = readsInPlace('SURVEY_TYPE_QUESTION', () =>
  responseAs(questionKinds, request(Endpoints.SURVEY_GET_TYPE_QUESTION)),
);

export const getList_Type_Survey = readsInPlace('SURVEY_LIST_LOAI', () =>
  responseAs(surveyKinds, request(Endpoints.SURVEY_GET_LIST_LOAI_V2)),
);

export const onResponseSurvey = updates(
  'SURVEY_RESPONSE',
  (idSurvey: number, questions: SurveyAnswerItem[]) =>
    request<unknown>(Endpoints.SURVEY_RESPONSE, 'post', { idSurvey, questions }),
);

/**
 * Shared by creating and editing. `JSON.stringify` leaves out an undefined `idSurvey`, so a new
 * survey is sent without that key.
 */
const bodyOf = (survey: SavedSurvey, picture: Photo | undefined) =>
  formBody([
    // A saved picture is sent with its URL as the name.
    ['file', picture && { ...picture, ...(picture.saved && { name: fileUrl(picture.uri) }) }],
    ['data', JSON.stringify(survey)],
  ]);

export const onAddSurvey = creates('SURVEY_ADD', (survey: SavedSurvey, picture: Photo | undefined) =>
  request<unknown>(Endpoints.SURVEY_ADD, 'post', bodyOf(survey, picture)),
);
/** Replaces the survey and all its questions. */
export const onEditSurvey = updates('SURVEY_EDIT', (survey: SavedSurvey, picture: Photo | undefined) =>
  request<unknown>(Endpoints.SURVEY_EDIT_V3, 'post', bodyOf(survey, picture)),
);

export const getReportSurvey = reads('SURVEY_REPORT', (idSurvey: number) =>
  responseAs(reportReply, request(Endpoints.SURVEY_GET_REPORT, 'get', { idSurvey })),
);

/** Sends the report by e-mail; the response is 1 if that worked. */
export const onExportReportSurvey = sends('SURVEY_EXPORT_REPORT', (idSurvey: number, toMail: string) =>
  throwIfRefused(
    responseAs(
      { results: 0 },
      request(Endpoints.SURVEY_EXPORT_REPORT, 'get', { idSurvey, toMail }, { changes: true }),
    ),
    ({ results }) => results !== 1 && new Failure('LỖI', 'Báo cáo chưa được gửi, hãy thử lại'),
  ),
);
