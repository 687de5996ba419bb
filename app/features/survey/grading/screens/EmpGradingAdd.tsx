import { useReply } from '@/components/hooks/useReply';
import { ReadSign } from '@/components/lists/ReadSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { storedUnits, withNames } from '@/components/select/units';
import { useParams } from '@/navigation/useParams';

import { usePlanUnits } from '../../plans/usePlanUnits';
import { PlanEditor } from '../PlanEditor';
import { presentersOf } from '../presenters';
import { getDetailByUserEmpGrading, getEmpGrading_Detail_OverViewAdmin, gradingRequests } from '../requests';
import { EmpGradingSlice } from '../slice';

/** A plan is made or changed; what it was before has to be there first, as a save replaces all of it. */
export default function EmpGradingAdd() {
  const { idEmpGrading } = useParams<'EmpGradingAdd'>() ?? {};
  const catalogue = usePlanUnits(gradingRequests);
  const { units, read } = catalogue;
  const plan = useReply(idEmpGrading ? getEmpGrading_Detail_OverViewAdmin(idEmpGrading) : undefined, {
    reloads: false,
  });
  const lines = useReply(idEmpGrading ? getDetailByUserEmpGrading(idEmpGrading, '') : undefined, {
    reloads: false,
  });
  const stored = read.reply &&
    plan.reply &&
    lines.reply && {
      units: withNames(storedUnits(plan.reply.results.donViTiepNhan), units),
      presenters: presentersOf(lines.reply.results),
    };
  const start = idEmpGrading ? stored : { units: [], presenters: [] };
  const awaited = [plan, lines, read].find(({ state }) => state !== 'loaded') ?? read;
  return (
    <FeatureScreen
      slice={EmpGradingSlice}
      title={idEmpGrading ? 'Sửa khảo sát' : 'Thêm bảng chấm điểm'}
      about={plan.reply?.results.emp_grading.txtBoPhanTiepNhan}
    >
      {start ? (
        <PlanEditor idEmpGrading={idEmpGrading} plan={start} catalogue={catalogue} />
      ) : (
        <ReadSign of={awaited} failed="Chưa tải được bảng chấm điểm" />
      )}
    </FeatureScreen>
  );
}
