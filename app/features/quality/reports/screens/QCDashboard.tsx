import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';

import { getReportPieAll, getTHData } from '../actions';
import { ReportFields, thisWeek, useStations } from '../ReportFields';
import { QCDashboardSlice } from '../slice';
import { ofUnits, SummaryReport } from '../SummaryReport';
import type { ErrorShare, QCUnitSummary } from '../types';

/** How well the units sew; each leads to its sewing teams. */
export default function QCDashboard() {
  const { dashboard, inEndLineGeneral } = Strings.screens.quality;
  const [choice, setChoice] = useState(thisWeek);
  const stations = useStations();
  const { fromDate, toDate, type, cumKCS } = choice;
  const summaries = useReply<QCUnitSummary[]>(answer => getTHData(fromDate, toDate, type, cumKCS, answer));
  const errors = useReply<ErrorShare[]>(answer => getReportPieAll(fromDate, toDate, type, cumKCS, answer));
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
