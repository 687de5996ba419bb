import { useReply } from '@/components/hooks/useReply';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';

import { PlanOverview } from '../../plans/PlanOverview';
import { getEmpGrading_Detail_OverViewAdmin, gradingRequests } from '../requests';
import { EmpGradingSlice } from '../slice';

/** A grading plan, for who manages it. */
export default function EmpGradingMenuDetail() {
  const { idEmpGrading } = useParams<'EmpGradingMenuDetail'>();
  return (
    <PlanOverview
      slice={EmpGradingSlice}
      title="Chi tiết chấm điểm"
      id={idEmpGrading}
      of={useReply(getEmpGrading_Detail_OverViewAdmin(idEmpGrading))}
      planOf={({ results }) => results.emp_grading}
      nameOf={({ results }) => results.emp_grading.txtBoPhanTiepNhan}
      unitsOf={({ results }) => results.donViTiepNhan}
      rowsOf={({ results: { emp_grading } }, scope) => [
        { label: 'Phạm vi', value: scope },
        {
          label: 'Ngày thuyết trình',
          value: formatDate(emp_grading.ended_at || null, 'DD/MM/YYYY'),
        },
        { label: 'Số nhân sự', value: emp_grading.countQuestion },
        { label: 'Đã chấm điểm', value: emp_grading.countAnswerUser },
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
          onPress: () => navigate('EmpGradingAdd', { idEmpGrading }),
        },
      ]}
      requests={gradingRequests}
      noun="bảng chấm điểm"
    />
  );
}
