import type { SurveyPlanItem } from './types';

/** "3-2025"; nothing where the month isn't known. */
export const monthOf = ({ month, year }: Pick<SurveyPlanItem, 'month' | 'year'>) =>
  month && year ? `${month}-${year}` : '';
