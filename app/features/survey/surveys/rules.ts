import type { Figure } from '@/components/charts/figure';
import type { Photo } from '@/utils/photos';

import type { CountedQuestion, SurveyOverview, SurveyPlanItem } from './types';

/** "3-2025"; nothing where the month isn't known. */
export const monthOf = ({ month, year }: Pick<SurveyPlanItem, 'month' | 'year'>) =>
  month && year ? `${month}-${year}` : '';

/** How many of those who are asked have answered. */
export const answeredText = ({ countAnswerUser, countAll_MaNS }: SurveyPlanItem) =>
  `${countAnswerUser ?? '–'} / ${countAll_MaNS ?? '–'}`;

/** A survey has one picture, or none. */
export const picturesOf = ({ files }: Partial<Pick<SurveyOverview, 'files'>>): Photo[] =>
  files?.link
    ? [
        {
          id: files.link,
          uri: files.link,
          name: files.createdAt,
          type: files.mime,
          size: files.size,
          saved: true,
        },
      ]
    : [];

const sliceColors = ['tomato', 'orange', 'gold', 'cyan', 'navy', 'red', 'blue', 'green', 'gray'];

/** Pie chart with a slice for each answer that was chosen; `undefined` if there is none. */
export function pieOf({ listResponse }: CountedQuestion): Figure | undefined {
  const slices = listResponse
    .map(({ count }, index) => ({ name: `Đ/A ${index + 1}`, value: count }))
    .filter(({ value }) => value > 0)
    .map((slice, index) => ({ ...slice, color: sliceColors[index % sliceColors.length] }));
  return slices.length ? { slices } : undefined;
}
