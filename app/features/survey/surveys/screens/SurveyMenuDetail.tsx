import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { PlanOverview } from '../../plans/PlanOverview';
import { getSurvey_Detail_OverViewAdmin, surveyRequests } from '../requests';
import { answeredText, monthOf } from '../rules';
import { SurveySlice } from '../slice';

/** A survey, for who manages it. */
export default function SurveyMenuDetail() {
  const { idSurvey } = useParams<'SurveyMenuDetail'>();
  return (
    <PlanOverview
      slice={SurveySlice}
      title="Chi tiết khảo sát"
      id={idSurvey}
      dataSource={useFetch(getSurvey_Detail_OverViewAdmin(idSurvey))}
      isRunning={({ listed }) => listed?.isRunning}
      nameOf={({ survey }) => survey.tieuDe}
      scopeOf={({ survey }) => survey.txtBoPhanTiepNhan}
      unitsOf={({ donViTiepNhan }) => donViTiepNhan}
      rowsOf={({ survey, listed }, scope) => [
        { label: 'Nội dung', value: survey.noiDung },
        { label: 'Phạm vi', value: scope },
        { label: 'Thời gian', value: monthOf(survey) },
        listed && { label: 'Số câu hỏi', value: listed.countQuestion },
        listed && { label: 'Đã trả lời', value: answeredText(listed) },
      ]}
      waysOf={() => [
        {
          label: 'Xem và trả lời',
          iconName: 'create-outline',
          onPress: () => navigate('SurveyDetail', { idSurvey }),
        },
        {
          label: 'Báo cáo',
          iconName: 'pie-chart-outline',
          onPress: () => navigate('SurveyReport', { idSurvey }),
        },
        {
          label: 'Sửa khảo sát',
          iconName: 'settings-outline',
          onPress: () => navigate('SurveyAdd', { idSurvey }),
        },
      ]}
      requests={surveyRequests}
      noun="khảo sát"
    />
  );
}
