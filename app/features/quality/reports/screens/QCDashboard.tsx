/*
 * Shows the figures of all units for a chosen period and opens the teams of the unit whose row is
 * pressed. The choice starts at this week and feeds two reads, one for the table and one for the
 * shares of errors, so both follow each change. A row may lack its unit's ID, which is then looked
 * up by name before the next screen opens.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';

import { ReportFields, thisWeek, useStations } from '../ReportFields';
import { getDonViSanXuat, getReportPieAll, getTHData } from '../requests';
import { QCDashboardSlice } from '../slice';
import { unitIdOf } from '../summary';
import { ofUnits, SummaryReport } from '../SummaryReport';
import type { QCUnitSummary } from '../types';

/** How well the units sew; each leads to its sewing teams. */
export default function QCDashboard() {
  const { dashboard, inEndLineGeneral } = Strings.screens.quality;
  const [choice, setChoice] = useTodayDefaults(thisWeek);
  const stations = useStations();
  const { fromDate, toDate, type, cumKCS } = choice;
  const summaries = useFetch(getTHData(fromDate, toDate, type, cumKCS));
  const errors = useFetch(getReportPieAll(fromDate, toDate, type, cumKCS));
  const ask = useFetchOnDemand();
  // Ends by navigating, by warning that the unit wasn't found, or silently if the list of units
  // couldn't be had.
  const open = async (data: QCUnitSummary) => {
    // With an ID in the row no request is needed: `unitIdOf` returns it without looking at the
    // empty list.
    const units = data.donViID ? { results: [] } : await ask(getDonViSanXuat());
    const donViID = units && unitIdOf(data, units.results);
    if (donViID) navigate('QCEndLineDV', { data, donViID, ...choice });
    else if (units) void dialogs.tell('', `Không tìm thấy đơn vị ${data.tenDonVi}`, 'warning');
  };
  return (
    <FeatureScreen slice={QCDashboardSlice} title={dashboard}>
      <ReportFields stations={stations} value={choice} onChange={setChoice} />
      <SummaryReport
        {...ofUnits}
        summaries={summaries}
        errors={errors}
        onRowPress={data => void open(data)}
      />
      <ButtonBar buttons={[{ label: inEndLineGeneral, onPress: () => navigate('QCLineAll') }]} />
    </FeatureScreen>
  );
}
