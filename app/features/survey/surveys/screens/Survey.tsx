/*
 * Shows the surveys in the plan list shared with other features, split into running and stopped
 * ones. The list gets its held state from the store and its requests from `getListSurveyPlan`.
 * Whoever may add any kind of survey also gets a button that opens an empty form.
 */
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { PlanList } from '../../plans/PlanList';
import { canAddAny } from '../permissions';
import { getListSurveyPlan } from '../requests';
import { SurveySlice } from '../slice';
import { SurveyCard } from '../SurveyCard';
import type { SurveyPlanItem } from '../types';

/**
 * Defined outside the component, like `renderSurvey`, so the list gets the same functions on each
 * render.
 */
const idOf = ({ idSurvey }: SurveyPlanItem) => idSurvey;
const renderSurvey = ({ item, index }: { item: SurveyPlanItem; index: number }) => (
  <SurveyCard survey={item} number={index + 1} />
);

export default function Survey() {
  const held = useAppSelector(state => state.SurveyReducer);
  return (
    <PlanList
      slice={SurveySlice}
      title="Khảo sát"
      placeHolder="Tìm khảo sát"
      tabs={['Đang chạy', 'Không chạy']}
      held={held}
      open={SurveySlice.actions.updateSurveyState}
      ask={getListSurveyPlan}
      idOf={idOf}
      renderItem={renderSurvey}
      emptyText="Không có khảo sát nào"
    >
      {canAddAny() && <FloatingButton label="Thêm khảo sát" onPress={() => navigate('SurveyAdd')} />}
    </PlanList>
  );
}
