/*
 * Shows one grading plan to its manager, with ways to mark and edit it. The three loads behind
 * `PlanDetail` can fail separately, so each function passed to `PlanOverview` has to cope with a
 * missing part.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import { PlanOverview } from '../../plans/PlanOverview';
import { getEmpGrading_Detail_OverViewAdmin, gradingRequests } from '../requests';
import { EmpGradingSlice } from '../slice';

/** A grading plan, for who manages it. */
export default function EmpGradingMenuDetail() {
  const { idEmpGrading } = useParams<'EmpGradingMenuDetail'>();
  // Without `listed`, the rows for the day and the number of answers are left out and the title
  // falls back to a general name. The number of presenters uses `??`, so an empty list shows 0 and
  // only a list that couldn't be loaded shows as not known.
  return (
    <PlanOverview
      slice={EmpGradingSlice}
      title="Chi tiết chấm điểm"
      id={idEmpGrading}
      dataSource={useFetch(getEmpGrading_Detail_OverViewAdmin(idEmpGrading))}
      isRunning={({ listed }) => listed?.isRunning}
      nameOf={({ listed }) => listed?.txtBoPhanTiepNhan || 'Bảng chấm điểm'}
      scopeOf={({ listed }) => asText(listed?.txtBoPhanTiepNhan)}
      unitsOf={({ donViTiepNhan }) => donViTiepNhan}
      rowsOf={({ lines, listed }, scope) => [
        { label: 'Phạm vi', value: scope || Strings.common.notKnown },
        listed && {
          label: 'Ngày thuyết trình',
          value: formatDate(listed.ended_at || null, 'DD/MM/YYYY'),
        },
        { label: 'Số nhân sự', value: lines?.length ?? Strings.common.notKnown },
        listed && { label: 'Đã chấm điểm', value: listed.countAnswerUser },
      ]}
      waysOf={() => [
        {
          label: 'Xem và chấm điểm',
          iconName: 'create-outline',
          onPress: () => navigate('EmpGradingDetail', { idEmpGrading }),
        },
        {
          label: 'Sửa bảng chấm điểm',
          iconName: 'settings-outline',
          // The id makes that screen edit this plan; without one it would create a new plan.
          onPress: () => navigate('EmpGradingAdd', { idEmpGrading }),
        },
      ]}
      requests={gradingRequests}
      noun="bảng chấm điểm"
    />
  );
}
