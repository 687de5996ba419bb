import { canAddMeal, canAddOrdinary } from './permissions';
import { SURVEY_MEAL, type SurveyKind } from './types';

/** Whether who is signed in may make surveys of this kind. */
export const mayAdd = ({ tenVietTat }: SurveyKind) =>
  tenVietTat === SURVEY_MEAL ? canAddMeal() : canAddOrdinary();

export const kindName = ({ tenLoai }: SurveyKind) => `Khảo sát ${tenLoai.toLowerCase()}`;
