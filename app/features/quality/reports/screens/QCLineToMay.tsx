/*
 * Shows the errors of one sewing team as a table or a column chart, with a pie of their causes
 * beneath. Team and filters come from the route and can't be changed here, so a single read serves
 * every view. Pressing a row of the table opens the parts on which that error was found, with the
 * same filters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { scaleSize } from '@/theme';

import { AboutLine } from '../AboutLine';
import { aboutOf, queryOf } from '../choice';
import { countColumns } from '../countColumns';
import { useStations } from '../ReportFields';
import { getReportToMay } from '../requests';
import { byCount, causesPie, errorsFigure } from '../teamErrors';
import type { TeamError } from '../types';

/**
 * Joins code and name, as in "A2 - Sụp mí"; a row without a name gets empty text instead of a
 * dangling code.
 */
const columns = countColumns<TeamError>('tenLoi', ({ codeItem, tenLoi }) =>
  tenLoi ? `${codeItem} - ${tenLoi}` : '',
);

/** Which errors a sewing team makes, and what they come of; each leads to the parts of the garments. */
export default function QCLineToMay() {
  // `data` is the team's row from the unit's table; the rest are the filters.
  const { data, ...choice } = useParams<'QCLineToMay'>();
  const { phongBanID, tenBoPhan } = data;
  const { reportPB, reportRow, reportColumn } = Strings.screens.quality;
  // Switching the view only redraws the errors already fetched.
  const [view, setView] = useState<'rows' | 'columns'>('rows');
  const stations = useStations();
  const errors = useFetch(getReportToMay({ phongBanID, ...queryOf(choice) }));
  // Hands the whole error on, so that the next screen can show its name and count at once. The
  // filter `type` travels as `loaiKiem`, the name that screen reads. The error is spread last, so
  // its fields win over any of the same name.
  const open = (error: TeamError) => {
    const { type: loaiKiem, ...period } = choice;
    navigate('QCLineChiTietMaLoi', { phongBanID, tenPhongBan: tenBoPhan, loaiKiem, ...period, ...error });
  };
  // Without errors the table is shown even in the column view, because it holds the text for an
  // empty list; the pie is then left out.
  return (
    <FeatureScreen title={reportPB} about={tenBoPhan}>
      <AboutLine text={aboutOf(choice, stations.data, tenBoPhan)} />
      <SegmentedHeader
        listItem={[
          { id: 'rows', name: reportRow },
          { id: 'columns', name: reportColumn },
        ]}
        value={view}
        onSelectedItem={setView}
      />
      <FetchedScroll dataSource={errors}>
        {found => (
          <>
            {view === 'columns' && found.length ? (
              <View style={styles.chart}>
                <FigureChart figure={errorsFigure(found)} />
              </View>
            ) : (
              <DataTable
                columns={columns}
                rows={byCount(found)}
                idOf={({ maLoi }) => maLoi}
                textSize={14}
                emptyText={Strings.common.emptyList}
                onRowPress={open}
              />
            )}
            {found.length > 0 && (
              <View style={styles.chart}>
                <FigureChart figure={causesPie(found)} />
              </View>
            )}
          </>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ chart: { padding: scaleSize(12) } });
