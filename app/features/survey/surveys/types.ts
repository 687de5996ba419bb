import { maybe } from '@/services/response/responseAs';

import { chosenRow } from '../plans/requests';
import { plan } from '../plans/types';

/** The month in which it runs. */
const time = { month: maybe(0), year: maybe(0) };

export const listedSurvey = {
  ...plan,
  ...time,
  idSurvey: 0,
  tieuDe: '',
  /** How many people are asked. */
  countAll_MaNS: maybe(0),
};
export type SurveyPlanItem = typeof listedSurvey;

export const surveyPage = { results: { listSurvey: [listedSurvey], listYourResponse: [{ idSurvey: 0 }] } };

const survey = { ...time, tieuDe: '', noiDung: '', txtBoPhanTiepNhan: '', idTypeSurvey: maybe(0) };

const picture = { link: '', createdAt: '', mime: '', size: 0 };
const overview = { survey, donViTiepNhan: [chosenRow], files: maybe(picture) };
export type SurveyOverview = typeof overview;
export const overviewReply = { results: overview };

const answer = {
  idAnswer: 0,
  answer: '',
  /** The user is asked for a reason when choosing this answer. */
  selected_DapAnPhu: false,
  /** What was typed for it: the reason, or all of a free answer. */
  replyContent: '',
  /** Set if the user whose answers were requested has chosen this one. */
  responseUser: undefined as unknown,
};
export type SurveyAnswer = typeof answer;

const question = { idQuestion: 0, question: '', typeQuestion: 0, isRequire: false, listResponse: [answer] };
export type SurveyQuestionItem = typeof question;
/** With the picture of the survey. */
export const questionsReply = { results: [question], file: maybe(picture) };

export interface WholeSurvey extends SurveyOverview {
  questions: SurveyQuestionItem[];
  /** How many have answered it, where that is known. */
  answered?: number;
}

/** Kinds of questions, in the order in which the back end tells them. */
export const questionKinds = { results: [{ id: 0, name: '' }] };

export const surveyKinds = {
  results: {
    loai: [{ id: 0, tenLoai: '', tenVietTat: '' }],
    mau: [{ id: 0, idSurveyMau: 0, idLoaiSurvey: 0, tenMau: '' }],
  },
};
export type SurveyKind = (typeof surveyKinds.results.loai)[number];

/** Value of `tenVietTat`: surveys about meals have a template and a picture. */
export const SURVEY_MEAL = 'MEAL';
export const SAMPLE_SURVEY = 'SAMPLE_SURVEY';

/** What somebody answers to one question. */
export interface SurveyAnswerItem {
  question: string;
  idQuestion: number;
  /** The free answer, or the reason for the chosen one. */
  text: string;
  idAnswerSelected: number[];
  typeQuestion: number;
  isRequire: boolean;
}

const counted = { idAnswer: 0, answer: '', count: 0 };
const countedQuestion = { idQuestion: 0, question: '', listResponse: [counted] };
export type CountedQuestion = typeof countedQuestion;
export const reportReply = { results: [countedQuestion] };

/** A survey as it is saved. */
export interface SavedSurvey {
  /** A new one has none. */
  idSurvey: number | undefined;
  tieuDe: string;
  noiDung: string;
  txtBoPhanTiepNhan: string;
  donViTiepNhan: object[];
  questions: {
    cauHoi: string;
    typeQuestion: number;
    answers: Pick<SurveyAnswer, 'answer' | 'selected_DapAnPhu'>[];
    isRequire: boolean;
  }[];
  idTypeSurvey: number | undefined;
  month: number;
  year: number;
}
