import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchAction, useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';
import { scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import dayjs from '@/utils/dates';
import replaceChiNhanh, { replaceToMay } from '@/utils/shorteners';

import { QALeaderSlice } from '../slice';
import { fixColumns } from './columns';
import { ReportTable } from './ReportTable';
import { fixFigure, wholeDays } from './summary';
import type { ChosenUnit, Days, KhacPhucTongHopItem, summaryRows } from './types';
import type { Way } from './ways';

interface Grouping {
  /** Label of the tab. */
  name: string;
  /** Title of the first column. */
  title: string;
  nameOf: (row: KhacPhucTongHopItem) => string;
}

const units: Grouping = {
  name: 'Đơn vị',
  title: 'CN',
  nameOf: ({ tenDonViCha }) => replaceChiNhanh(tenDonViCha),
};
const teams: Grouping = {
  name: 'Tổ may',
  title: 'Tổ',
  nameOf: ({ tenPhongBan }) => replaceToMay(tenPhongBan),
};
const causes: Grouping = {
  name: 'Nguyên nhân lỗi',
  title: 'Nguyên nhân',
  nameOf: ({ nguyenNhanLoi }) => asText(nguyenNhanLoi),
};

type Ask = (days: Days) => FetchAction<typeof summaryRows>;

const DAY = 'YYYY-MM-DD';

/** From Monday on. */
const thisWeek = (): Days => ({ from: dayjs().startOf('isoWeek').format(DAY), to: dayjs().format(DAY) });

interface Props {
  title: string;
  /** Initial days; by default this week. */
  days?: Days;
  places: Grouping;
  askPlaces: Ask;
  askCauses: Ask;
  onPlacePress: (place: KhacPhucTongHopItem, days: Days) => void;
}

/** How much of what was found is mended, place by place or cause by cause. */
function FixSummary({ title, days: asked, places, askPlaces, askCauses, onPlacePress }: Props) {
  const [days, setDays] = useTodayDefaults(() => asked ?? thisWeek());
  const [tab, setTab] = useState(0);
  const shown = tab ? causes : places;
  const summary = useFetch((tab ? askCauses : askPlaces)(days));
  return (
    <FeatureScreen slice={QALeaderSlice} title={title}>
      <PeriodField
        required
        kind="range"
        label="Thời gian"
        value={{ from: dayjs(days.from), to: dayjs(days.to) }}
        onChange={({ from, to }) => setDays({ from: from.format(DAY), to: to.format(DAY) })}
      />
      <SegmentedHeader
        listItem={[places, causes].map(({ name }, id) => ({ id, name }))}
        value={tab}
        onSelectedItem={chosen => (chosen === tab ? summary.reload() : setTab(chosen))}
      />
      <FetchedScroll dataSource={summary}>
        {({ results }) => (
          <>
            <ReportTable
              columns={fixColumns(shown.title, shown.nameOf)}
              rows={results}
              dataSource={summary}
              onRowPress={tab ? undefined : row => onPlacePress(row, days)}
            />
            <View style={styles.chart}>
              <FigureChart figure={fixFigure(results, shown.nameOf)} emptyText="" />
            </View>
          </>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

/** The branches; each leads to its teams. */
export const UnitSummary = ({ way }: { way: Way }) => (
  <FixSummary
    title="Tổng hợp đơn vị"
    places={units}
    askPlaces={way.askUnits}
    askCauses={way.askCauses}
    onPlacePress={({ donViID = 0, tenDonViCha }, days) =>
      navigate(way.unitRoute, { donViID, tenDonViCha, days })
    }
  />
);

/** The teams of a branch; each leads to its errors. */
export const TeamSummary = ({ way, unit }: { way: Way; unit: ChosenUnit }) => (
  <FixSummary
    title={replaceChiNhanh(unit.tenDonViCha)}
    days={unit.days}
    places={teams}
    askPlaces={days => way.askTeams({ donViID: unit.donViID, ...days })}
    askCauses={days => way.askCausesOfUnit({ donViID: unit.donViID, ...days })}
    onPlacePress={({ phongBanId = 0 }, days) =>
      navigate(way.teamRoute, { data: { phongBanId, ...wholeDays(days) } })
    }
  />
);

const styles = StyleSheet.create({ chart: { padding: scaleSize(12) } });
