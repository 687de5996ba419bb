/*
 * Shows the grading plans in two tabs, running and not running, with a search. `PlanList` does the
 * work: it takes the open tab and the loaded pages from the store and asks for more through
 * `getListEmpGradingPlan`. Whoever may add plans also gets buttons for the report and for a new
 * plan.
 */
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { PlanList } from '../../plans/PlanList';
import { GradingCard } from '../GradingCard';
import { canAddAny } from '../permissions';
import { getListEmpGradingPlan } from '../requests';
import { EmpGradingSlice } from '../slice';
import type { EmpGradingPlanItem } from '../types';

const idOf = ({ idEmpGrading }: EmpGradingPlanItem) => idEmpGrading;
/**
 * `index` starts at 0, so the first card gets number 1.
 */
const renderPlan = ({ item, index }: { item: EmpGradingPlanItem; index: number }) => (
  <GradingCard plan={item} number={index + 1} />
);

export default function EmpGrading() {
  const held = useAppSelector(state => state.EmpGradingReducer);
  // `open` must stay the same function between renders: `PlanList` resets to the first tab in the
  // cleanup of an effect that depends on it.
  return (
    <PlanList
      slice={EmpGradingSlice}
      title="Chấm điểm thuyết trình"
      placeHolder="Tìm bảng chấm điểm"
      tabs={['Đang chạy', 'Không chạy']}
      held={held}
      open={EmpGradingSlice.actions.updateEmpGradingState}
      ask={getListEmpGradingPlan}
      idOf={idOf}
      renderItem={renderPlan}
      emptyText="Không có bảng chấm điểm nào"
    >
      {canAddAny() && (
        <>
          <FloatingButton
            label="Báo cáo chấm điểm"
            icon="document-text-outline"
            color={AppColors.deepAccent}
            onPress={() => navigate('EmpGradingReport')}
            style={styles.report}
          />
          <FloatingButton label="Thêm bảng chấm điểm" onPress={() => navigate('EmpGradingAdd')} />
        </>
      )}
    </PlanList>
  );
}

// Next to the other button: above it, this one would cover the last plan.
const styles = StyleSheet.create({ report: { right: scaleSize(74) } });
