/*
 * Shows how a unit or one of its teams did hour by hour, with a second chart on repairs. Place and
 * filters are joined into one query, which feeds both the report and the hourly spreadsheet, so
 * the two agree. There is no query before a unit is known: nothing is fetched, the export button
 * is missing, and the page follows the loading of the units instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonActionF5, FilterIconButton } from '@/components/buttons/headerButtons';
import { FigureChart } from '@/components/charts/FigureChart';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { DAY } from '../../types';
import { AboutLine } from '../AboutLine';
import { exportHours } from '../actions';
import { aboutOf, queryOf } from '../choice';
import { hoursFigure, repairsFigure } from '../hours';
import { UnitAndLineChips } from '../PlaceChips';
import { ReportFields, useStations } from '../ReportFields';
import { getReportHour } from '../requests';
import type { ReportChoice } from '../types';
import { useProductionUnits } from '../useProductionUnits';

/**
 * A function, so that the day is worked out when called and not once when the module loads. The
 * two kinds must be null rather than undefined: the filter button compares with null to tell
 * whether a filter is set.
 */
const today = (): ReportChoice => {
  const day = dayjs().format(DAY);
  return { fromDate: day, toDate: day, type: null, cumKCS: null };
};

/** How the shift of a unit or sewing team went, and whether errors were repaired at once. */
export default function QCReportHour() {
  const [choice, setChoice] = useTodayDefaults(today);
  const [filters, setFilters] = useState(false);
  const places = useProductionUnits();
  const { unit } = places;
  // Undefined means the whole unit.
  const [line, setLine] = useState<number>();
  const stations = useStations();
  const ask = useLoadOnDemand();
  // Stays undefined until there is a unit. `queryOf` turns the choice into the fields the back end
  // takes, and an undefined `phongBanID` widens the query to all teams.
  const query = unit && { donViID: unit.donViID, phongBanID: line, ...queryOf(choice) };
  const report = useFetch(query && getReportHour(query));
  // While no unit is known, the page takes its state from `places`, with `data` removed because a
  // list of units is no report and would break the charts. The repairs are drawn only if the
  // report has both hours and errors; the chart of hours has its own text for an empty report.
  return (
    <FeatureScreen
      title={Strings.screens.quality.qcByHour}
      right={
        <>
          <FilterIconButton
            filtered={choice.type !== null || choice.cumKCS !== null}
            onPress={() => setFilters(true)}
            style={styles.filter}
          />
          {query && <ButtonActionF5 iconName="file-excel" onPress={() => void ask(exportHours(query))} />}
        </>
      }
    >
      <UnitAndLineChips places={places} line={line} onLine={setLine} />
      <AboutLine text={aboutOf(choice, stations.data)} />
      <FetchedScroll dataSource={unit ? report : { ...places, data: undefined }}>
        {hours => (
          <View style={styles.page}>
            <FigureChart figure={hoursFigure(hours)} emptyText={Strings.common.emptyList} />
            {hours.mocGio.length > 0 && hours.loi.length > 0 && <FigureChart figure={repairsFigure(hours)} />}
          </View>
        )}
      </FetchedScroll>
      <FilterSheet visible={filters} onClose={() => setFilters(false)} value={choice} onApply={setChoice}>
        {(draft, change) => <ReportFields stations={stations} value={draft} onChange={change} />}
      </FilterSheet>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  filter: { marginRight: scaleSize(14) },
  page: { gap: scaleSize(24), padding: scaleSize(10) },
});
