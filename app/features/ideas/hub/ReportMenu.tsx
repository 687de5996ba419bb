/*
 * Shows a menu of two screens: the user's own points, without a condition, and the approval of
 * gift exchanges, for whoever holds the reward right or the administrator's.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

import { canAcceptRewardIdea, canAdminIdea } from '../permissions';

export default function ReportMenu() {
  return (
    <MenuScreen
      title="Báo cáo"
      rows={[
        { label: 'Điểm và đổi quà của tôi', iconName: 'pie-chart', screen: 'Ideas_Report_Score' },
        {
          label: 'Duyệt đổi quà',
          iconName: 'gift',
          screen: 'Ideas_Report_DuyetDoiQua',
          visible: () => canAcceptRewardIdea() || canAdminIdea(),
        },
      ]}
    />
  );
}
