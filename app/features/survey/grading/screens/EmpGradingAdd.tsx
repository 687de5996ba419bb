import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';

import { PlanEditor } from '../PlanEditor';
import { EmpGradingSlice } from '../slice';
import { usePlanForm } from '../usePlanForm';

/** Creates or edits a plan. Editing starts once the plan is loaded, as a save replaces all of it. */
export default function EmpGradingAdd() {
  const idEmpGrading = useParams<'EmpGradingAdd'>()?.idEmpGrading;
  const plan = usePlanForm(idEmpGrading);
  const isNew = idEmpGrading === undefined;
  return (
    <FeatureScreen
      slice={EmpGradingSlice}
      title={isNew ? 'Thêm bảng chấm điểm' : 'Sửa khảo sát'}
      about={plan.storedNames}
    >
      {isNew || plan.read.data ? (
        <PlanEditor {...plan} />
      ) : (
        <LoadingOrRetry dataSource={plan.read} failed="Chưa tải được bảng chấm điểm" />
      )}
    </FeatureScreen>
  );
}
