/*
 * Shows one grading plan of a list by filling in the shared `PlanCard`. The texts come from the
 * plan, while the store tells whether the user has already responded to it. A press opens the menu
 * screen or the grading screen, depending on the `manages` flag that the card hands back.
 */
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';

import { PlanCard } from '../plans/PlanCard';
import { canViewOptionEmpGrading } from './permissions';
import type { EmpGradingPlanItem } from './types';

interface Props {
  plan: EmpGradingPlanItem;
  /** Number in the list, starting at 1. */
  number: number;
}

export function GradingCard({ plan, number }: Props) {
  const { listYourResponse, isRunning } = useAppSelector(state => state.EmpGradingReducer);
  const { idEmpGrading, txtBoPhanTiepNhan, ended_at, countQuestion, countAnswerUser } = plan;
  // An empty `ended_at` is passed on as null too, and an empty result leaves the line with the day
  // out.
  const day = formatDate(ended_at || null, 'DD/MM/YYYY');
  return (
    <PlanCard
      plan={plan}
      title={`${number}. ${replaceChiNhanh(txtBoPhanTiepNhan.toUpperCase())}`}
      lines={[
        ...(day ? [['Ngày thuyết trình', day] satisfies [string, string]] : []),
        ['Số nhân sự', countQuestion],
      ]}
      count={`${countAnswerUser ?? '–'} đã chấm điểm`}
      isNew={isRunning && !listYourResponse.some(graded => graded.idEmpGrading === idEmpGrading)}
      managesAll={canViewOptionEmpGrading()}
      onPress={manages => navigate(manages ? 'EmpGradingMenuDetail' : 'EmpGradingDetail', { idEmpGrading })}
    />
  );
}
