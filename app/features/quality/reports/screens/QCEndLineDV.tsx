/*
 * Shows the figures of one unit's sewing teams and offers them as a spreadsheet. The filters
 * arrive with the route, then live in this screen's state and feed both reads. The header button
 * opens a sheet with the exports that fit the current choice, and picking one dispatches
 * `exportExcel`, which a saga answers.
 */
import { useState } from 'react';

import { ButtonActionF5 } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { phrase } from '@/utils/phrase';

import { exportExcel } from '../actions';
import { offeredExports } from '../lineExport';
import { ReportFields, useStations } from '../ReportFields';
import { getReportPieDonVi, getTHDataDonVi } from '../requests';
import { QCEndLineDVSlice } from '../slice';
import { SummaryReport } from '../SummaryReport';

/** How well the sewing teams of a unit sew, also as a spreadsheet. */
export default function QCEndLineDV() {
  // What is left in `asked` are the filters chosen on the screen before.
  const { data, donViID, ...asked } = useParams<'QCEndLineDV'>();
  // The route only gives the first value; later changes stay in this screen.
  const [choice, setChoice] = useState(asked);
  const [exports, setExports] = useState(false);
  const ask = useLoadOnDemand();
  const { endLineDonVi, toMay } = Strings.screens.quality;
  const stations = useStations();
  const { fromDate, toDate, type, cumKCS } = choice;
  // Uses the route's `donViID`, not `data.donViID`: the latter may be missing where the unit was
  // found by its name.
  const summaries = useFetch(getTHDataDonVi(donViID, fromDate, toDate, type, cumKCS));
  const errors = useFetch(getReportPieDonVi(donViID, fromDate, toDate, type, cumKCS));
  return (
    <FeatureScreen
      slice={QCEndLineDVSlice}
      title={phrase`${endLineDonVi} ${data.tenDonVi}`}
      right={<ButtonActionF5 iconName="file-excel" onPress={() => setExports(true)} />}
    >
      <ReportFields stations={stations} value={choice} onChange={setChoice} />
      <SummaryReport
        title={toMay}
        nameOf={({ tenBoPhan }) => tenBoPhan}
        idOf={({ phongBanID }) => phongBanID}
        summaries={summaries}
        errors={errors}
        onRowPress={team => navigate('QCLineToMay', { data: team, ...choice })}
      />
      <ChoiceSheet
        visible={exports}
        onClose={() => setExports(false)}
        title="Xuất Excel"
        entries={offeredExports(choice).map(({ text, ...period }) => ({
          icon: 'calendar-outline',
          text,
          // `period` brings the dates and `showType` of the entry, not those of the report: for
          // 02/06/2025 to 07/06/2025 the weekly entry asks for 02/06 to 08/06.
          onPress: () => void ask(exportExcel({ donViID, type, ...period })),
        }))}
      />
    </FeatureScreen>
  );
}
