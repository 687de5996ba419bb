/*
 * Lists the problems reported in the guard's own area and offers a button to report a new one.
 * ProblemList gets the page held in the store, the request that asks for it and the area id from
 * useGuard; the button is passed as its child.
 */
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';

import { ProblemList } from '../ProblemList';
import { getPatrolProblem } from '../requests';
import { PatrolProblemSlice } from '../slice';
import { useGuard } from '../useGuard';

export default function PatrolProblem() {
  const { listProblem } = useAppSelector(state => state.PatrolProblemReducer);
  return (
    <ProblemList
      slice={PatrolProblemSlice}
      held={listProblem}
      ask={getPatrolProblem}
      id_KhuVuc={useGuard().khuVuc_ID}
    >
      <FloatingButton
        label={Strings.screens.smartGuard.problemCreate}
        color={AppColors.deepAccent}
        onPress={() => navigate('ProblemCreate')}
      />
    </ProblemList>
  );
}
