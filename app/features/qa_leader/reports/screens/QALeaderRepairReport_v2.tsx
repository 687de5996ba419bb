import { navigate } from '@/navigation/NavigationService';

import { FixSummary, units } from '../FixSummary';
import { onGetReport_KhacPhuc_Group_Loi, onGetReport_KhacPhuc_Main_v2 } from '../requests';

/** What the branches have mended after the checks of QA leaders; each leads to its teams. */
export default function QALeaderRepairReport_v2() {
  return (
    <FixSummary
      title="Tổng hợp đơn vị"
      places={units}
      askPlaces={onGetReport_KhacPhuc_Main_v2}
      askCauses={onGetReport_KhacPhuc_Group_Loi}
      onPlacePress={({ donViID, tenDonViCha }, days) =>
        navigate('QALeaderRepairReportDVPB', { donViID, tenDonViCha, days })
      }
    />
  );
}
