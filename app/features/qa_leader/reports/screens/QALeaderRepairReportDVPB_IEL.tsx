/*
 * Shows one branch's repairs by team and by cause, for the inspections of the lines. The route
 * gives the branch and the days to start with; `FixSummary` then hands the days to each request
 * and to the press on a team, which opens that team's errors.
 */
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import replaceChiNhanh from '@/utils/shorteners';

import { FixSummary, teams } from '../FixSummary';
import { onGetReport_KhacPhuc_DVPB_IEL, onGetReport_KhacPhuc_Group_Loi_DonVi_IEL } from '../requests';
import { wholeDays } from '../summary';

/** What the teams of a branch have mended after the inspections of the lines; each leads to its errors. */
export default function QALeaderRepairReportDVPB_IEL() {
  const { donViID, tenDonViCha, days: asked } = useParams<'QALeaderRepairReportDVPB_IEL'>();
  // The callbacks must use the `days` they are given, not `asked`, which is merely what the route
  // brought.
  return (
    <FixSummary
      title={replaceChiNhanh(tenDonViCha)}
      days={asked}
      places={teams}
      askPlaces={days => onGetReport_KhacPhuc_DVPB_IEL({ donViID, ...days })}
      askCauses={days => onGetReport_KhacPhuc_Group_Loi_DonVi_IEL({ donViID, ...days })}
      onPlacePress={({ phongBanId }, days) =>
        navigate('QALeaderRepairReportPB_Date_IEL', { data: { phongBanId, ...wholeDays(days) } })
      }
    />
  );
}
