import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import replaceChiNhanh from '@/utils/shorteners';

import { FixSummary, teams } from '../FixSummary';
import { onGetReport_KhacPhuc_DVPB, onGetReport_KhacPhuc_Group_Loi_DonVi } from '../requests';
import { wholeDays } from '../summary';

/** What the teams of a branch have mended after the checks of QA leaders; each leads to its errors. */
export default function QALeaderRepairReportDVPB() {
  const { donViID, tenDonViCha, days: asked } = useParams<'QALeaderRepairReportDVPB'>();
  return (
    <FixSummary
      title={replaceChiNhanh(tenDonViCha)}
      days={asked}
      places={teams}
      askPlaces={days => onGetReport_KhacPhuc_DVPB({ donViID, ...days })}
      askCauses={days => onGetReport_KhacPhuc_Group_Loi_DonVi({ donViID, ...days })}
      onPlacePress={({ phongBanId }, days) =>
        navigate('QALeaderRepairReportPB_Date', { data: { phongBanId, ...wholeDays(days) } })
      }
    />
  );
}
