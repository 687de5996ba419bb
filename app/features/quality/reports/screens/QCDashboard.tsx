import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useOfToday } from '@/components/hooks/useOfToday';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

import { ReportFields, thisWeek, useStations } from '../ReportFields';
import { getReportPieAll, getTHData } from '../requests';
import { QCDashboardSlice } from '../slice';
import { ofUnits, SummaryReport } from '../SummaryReport';

/** How well the units sew; each leads to its sewing teams. */
export default function QCDashboard() {
  const { dashboard, inEndLineGeneral } = Strings.screens.quality;
  const [choice, setChoice] = useOfToday(thisWeek);
  const stations = useStations();
  const { fromDate, toDate, type, cumKCS } = choice;
  const summaries = useReply(getTHData(fromDate, toDate, type, cumKCS));
  const errors = useReply(getReportPieAll(fromDate, toDate, type, cumKCS));
  return (
    <FeatureScreen slice={QCDashboardSlice} title={dashboard}>
      <ReportFields stations={stations} value={choice} onChange={setChoice} />
      <SummaryReport
        {...ofUnits}
        summaries={summaries}
        errors={errors}
        onRowPress={data => navigate('QCEndLineDV', { data, donViID: data.donViID, ...choice })}
      />
      <ButtonBar buttons={[{ label: inEndLineGeneral, onPress: () => navigate('QCLineAll') }]} />
    </FeatureScreen>
  );
}
