/*
 * Shows which items a unit measured on a chosen day and lets the user unfold an item or export its
 * spreadsheet. Unit and day decide which items are fetched; the kind of check matters only for the
 * unfolded counts and the file. Changes of day, unit or kind go through `turn`, which folds the
 * open item first. The export is an action that `MeasurementSagas` handles.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { IconF5 } from '@/components/icons/IconF5';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import dayjs, { sameDay } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { showQCReportAll } from '../../permissions';
import { UnitChips } from '../../reports/PlaceChips';
import { useProductionUnits } from '../../reports/useProductionUnits';
import { DAY, END_LINE, kinds } from '../../types';
import { getQCMRFile } from '../actions';
import { ColoursAndSizes } from '../ColoursAndSizes';
import { getQCMRMaHang } from '../requests';
import type { MeasuredItem } from '../types';

/** The items that a unit measured on a day; each unfolds to its colours and sizes, and comes as a spreadsheet. */
export default function QCMeasureReport() {
  const [day, setDay] = useDay();
  const [kind, setKind] = useState(END_LINE);
  // The code of the unfolded item, which is also the row's id in the table.
  const [open, setOpen] = useState<string>();
  const { units, unit, choose, ...places } = useProductionUnits();
  const donViID = unit?.donViID;
  const date = day.format(DAY);
  // No request is made until a unit is known. `kind` isn't part of the query, so switching it
  // keeps the same list.
  const items = useFetch(donViID === undefined ? undefined : getQCMRMaHang(donViID, date));
  const ask = useLoadOnDemand();

  /** Collapses the open item before the report changes. */
  const turn = (change: () => void) => {
    // An item is often measured on several days. If its code stayed in `open`, the item would
    // unfold by itself in the next report that lists it.
    setOpen(undefined);
    change();
  };
  // The press handler captures unit, date and kind. Leaving one out of the dependencies would
  // export the spreadsheet of an earlier choice.
  const columns = useMemo(
    (): Column<MeasuredItem>[] => [
      { title: 'MÃ HÀNG', width: 82, text: ({ maHang }) => maHang },
      {
        title: 'File',
        width: 18,
        align: 'center',
        text: () => 'Excel',
        element: () => <IconF5 name="file-excel" size={scaleSize(24)} color={AppColors.secondary2} />,
        pressed: item => ({
          label: phrase`Xuất Excel ${item.maHang}`,
          // The row supplies the item, and the rest comes from the choices above the table. With
          // no unit, `ask` gets undefined instead of an action.
          onPress: () => void ask(donViID === undefined ? undefined : getQCMRFile(item, donViID, date, kind)),
        }),
      },
    ],
    [ask, donViID, date, kind],
  );
  // No unit is passed on, because the counts by colour and size cover all units that sew the item.
  const below = useCallback(
    ({ maHang }: MeasuredItem) =>
      maHang === open && <ColoursAndSizes asked={{ maHang, ngay: date, loaiKiem: kind }} />,
    [open, date, kind],
  );
  // The forward button is disabled on today and the picker ends there, so the day can't move into
  // the future. While no unit is known, the table takes its state and its reload from the units'
  // own request, so pulling down fetches the units again.
  return (
    <FeatureScreen title={Strings.screens.quality.reportThongSo}>
      <View style={commonStyles.row}>
        <IconButton
          icon="chevron-back"
          label="Ngày trước"
          onPress={() => turn(() => setDay(day.subtract(1, 'day')))}
        />
        <PeriodField
          required
          kind="day"
          label="Ngày"
          value={day}
          onChange={chosen => turn(() => setDay(chosen))}
          max="today"
          style={styles.day}
        />
        <IconButton
          icon="chevron-forward"
          label="Ngày sau"
          disabled={sameDay(day, dayjs())}
          onPress={() => turn(() => setDay(day.add(1, 'day')))}
        />
      </View>
      {showQCReportAll() && (
        <UnitChips places={units} chosen={donViID} onChoose={id => turn(() => choose(id))} />
      )}
      <SegmentedHeader listItem={kinds} value={kind} onSelectedItem={id => turn(() => setKind(id))} />
      <DataTable
        columns={columns}
        rows={items.data}
        idOf={({ maHang }) => maHang}
        textSize={16}
        onRefresh={unit ? items.reload : places.reload}
        dataSource={unit ? items : places}
        onRowPress={({ maHang }) => setOpen(maHang === open ? undefined : maHang)}
        renderBelow={below}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ day: { flex: 1 } });
