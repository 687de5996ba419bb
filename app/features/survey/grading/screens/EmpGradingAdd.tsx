import { useReply } from '@/components/hooks/useReply';
import { ReadSign } from '@/components/lists/ReadSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { storedUnits, unitTree, withNames } from '@/components/select/units';
import { useParams } from '@/navigation/useParams';

import { PlanEditor } from '../PlanEditor';
import { presentersOf } from '../presenters';
import {
  getDetailByUserEmpGrading,
  getEmpGrading_Detail_OverViewAdmin,
  getListBoPhanALLEmpGrading,
} from '../requests';
import { EmpGradingSlice } from '../slice';

/** A plan is made or changed; what it was before has to be there first, as a save replaces all of it. */
export default function EmpGradingAdd() {
  const { idEmpGrading } = useParams<'EmpGradingAdd'>() ?? {};
  const { reply: rows, ...reading } = useReply(getListBoPhanALLEmpGrading(), { reloads: false });
  const units = rows && unitTree(rows.results);
  const plan = useReply(idEmpGrading ? getEmpGrading_Detail_OverViewAdmin(idEmpGrading) : undefined, {
    reloads: false,
  });
  const lines = useReply(idEmpGrading ? getDetailByUserEmpGrading(idEmpGrading, '') : undefined, {
    reloads: false,
  });
  const stored = units &&
    plan.reply &&
    lines.reply && {
      units: withNames(storedUnits(plan.reply.results.donViTiepNhan), units),
      presenters: presentersOf(lines.reply.results),
    };
  const start = idEmpGrading ? stored : { units: [], presenters: [] };
  const awaited = [plan, lines, reading].find(({ state }) => state !== 'loaded') ?? reading;
  return (
    <FeatureScreen slice={EmpGradingSlice} title={idEmpGrading ? 'Sửa khảo sát' : 'Thêm bảng chấm điểm'}>
      {start ? (
        <PlanEditor idEmpGrading={idEmpGrading} plan={start} units={{ ...reading, reply: units }} />
      ) : (
        <ReadSign of={awaited} failed="Chưa tải được bảng chấm điểm" />
      )}
    </FeatureScreen>
  );
}
