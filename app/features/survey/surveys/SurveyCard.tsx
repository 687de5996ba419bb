/*
 * Shows one survey in the list as a plan card with its scope, number of questions, month and how
 * many have answered. A survey counts as new while the running ones are listed and the user's own
 * responses don't include it. A tap opens the managing menu or the survey itself, depending on
 * what the card reports back.
 */
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { PlanCard } from '../plans/PlanCard';
import { canViewOptionSurvey } from './permissions';
import { answeredText, monthOf } from './rules';
import type { SurveyPlanItem } from './types';

interface Props {
  survey: SurveyPlanItem;
  /** Number in the list, starting at 1. */
  number: number;
}

export function SurveyCard({ survey, number }: Props) {
  const { listYourResponse, isRunning } = useAppSelector(state => state.SurveyReducer);
  const { idSurvey, tieuDe, txtBoPhanTiepNhan, countQuestion } = survey;
  // An empty month drops its row instead of showing a label without a value.
  const month = monthOf(survey);
  return (
    <PlanCard
      plan={survey}
      title={`${number}. ${tieuDe}`}
      lines={[
        ['Phạm vi', txtBoPhanTiepNhan],
        ['Số câu hỏi', countQuestion],
        ...(month ? [['Thời gian', month] satisfies [string, string]] : []),
      ]}
      count={`${answeredText(survey)} đã trả lời`}
      isNew={isRunning && !listYourResponse.some(answered => answered.idSurvey === idSurvey)}
      managesAll={canViewOptionSurvey()}
      onPress={manages => navigate(manages ? 'SurveyMenuDetail' : 'SurveyDetail', { idSurvey })}
    />
  );
}
