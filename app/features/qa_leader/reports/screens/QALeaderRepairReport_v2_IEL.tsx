import { navigate } from '@/navigation/NavigationService';

import { FixSummary, units } from '../FixSummary';
import { onGetReport_KhacPhuc_Group_Loi_IEL, onGetReport_KhacPhuc_Main_v2_IEL } from '../requests';

/** What the branches have mended after the inspections of the lines; each leads to its teams. */
export default function QALeaderRepairReport_v2_IEL() {
  return (
    <FixSummary
      title="Tổng hợp đơn vị"
      places={units}
      askPlaces={onGetReport_KhacPhuc_Main_v2_IEL}
      askCauses={onGetReport_KhacPhuc_Group_Loi_IEL}
      onPlacePress={({ donViID, tenDonViCha }, days) =>
        navigate('QALeaderRepairReportDVPB_IEL', { donViID, tenDonViCha, days })
      }
    />
  );
}
