import { maybe } from '@/store/sound';

import { chosenRow } from '../plans/requests';
import { plan } from '../plans/types';

export const survey = {
  ...plan,
  idSurvey: 0,
  tieuDe: '',
  noiDung: '',
  idTypeSurvey: maybe(0),
  /** The month in which it runs. */
  month: maybe(0),
  year: maybe(0),
  /** How many people are asked. */
  countAll_MaNS: 0,
};
export type SurveyPlanItem = typeof survey;

export const surveyPage = { results: { listSurvey: [survey], listYourResponse: [{ idSurvey: 0 }] } };

const picture = { link: '', createdAt: '', mime: '', size: 0 };
const overview = { survey, donViTiepNhan: [chosenRow], files: maybe(picture) };
export type SurveyOverview = typeof overview;
export const overviewReply = { results: overview };
