/*
 * Shows a unit's measured garments of one day and one kind of check, as a chart by team and as a
 * table by team and item. Unit, day and kind form the query, and both views are drawn from the
 * same response. Pressing a row opens `QCMeasureError` with the same choices, narrowed to the
 * row's department and item.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { scaleSize } from '@/theme';

import { UnitChips } from '../../reports/PlaceChips';
import { useProductionUnits } from '../../reports/useProductionUnits';
import { DAY, IN_LINE, kinds } from '../../types';
import { loadThongKe } from '../requests';
import { QCMSSlice } from '../slice';
import { measuredFigure } from '../statistics';
import type { MeasuredItemCount } from '../types';

/**
 * The department isn't shown, but each row carries its `phongBanID` for the screen that a press
 * opens.
 */
const columns: Column<MeasuredItemCount>[] = [
  { title: 'TỔ MAY', width: 34, text: ({ tenBoPhan }) => tenBoPhan },
  { title: 'MÃ HÀNG', width: 26, text: ({ maHang }) => maHang },
  { title: 'ĐẠT', width: 18, align: 'center', text: ({ dat }) => dat },
  { title: 'K.ĐẠT', width: 22, align: 'center', text: ({ khongDat }) => khongDat },
];

/** How many garments were measured on a day, and how many were within their tolerances. */
export default function QCMeasureStatistic() {
  const [day, setDay] = useDay();
  const [kind, setKind] = useState(IN_LINE);
  // `places` keeps what is left of the hook's result, which serves as a data source until a unit
  // is known.
  const { units, unit, choose, ...places } = useProductionUnits();
  // Stays undefined without a unit, so nothing is asked for. No `phongBanID` is given, so the
  // query isn't limited to one department.
  const statistics = useFetch(
    unit && loadThongKe({ donViID: unit.donViID, ngay: day.format(DAY), loaiKiem: kind }),
  );
  // Without a unit, the units' request stands in as the data source. Its `data` is overwritten
  // with undefined, as the function below would otherwise take units for counted items. An empty
  // response still draws the chart but leaves out the table. The row's id joins team and item,
  // because one team can have several items and one item several teams.
  return (
    <FeatureScreen slice={QCMSSlice} title={Strings.screens.quality.thongKeThongSo}>
      <PeriodField required kind="day" label="Ngày" value={day} onChange={setDay} max="today" />
      <UnitChips places={units} chosen={unit?.donViID} onChoose={choose} />
      <SegmentedHeader listItem={kinds} value={kind} onSelectedItem={setKind} />
      <FetchedScroll dataSource={unit ? statistics : { ...places, data: undefined }}>
        {items => (
          <View style={styles.page}>
            <FigureChart figure={measuredFigure(items)} />
            {items.length > 0 && (
              <DataTable
                columns={columns}
                rows={items}
                idOf={({ tenBoPhan, maHang }) => `${tenBoPhan} ${maHang}`}
                textSize={14}
                onRowPress={({ phongBanID, maHang }) =>
                  navigate('QCMeasureError', {
                    donViID: unit?.donViID,
                    phongBanID,
                    maHang,
                    ngayKiem: day.format(DAY),
                    loaiKiem: kind,
                  })
                }
              />
            )}
          </View>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleSize(16), padding: scaleSize(10) } });
