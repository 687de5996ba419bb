/*
 * Shows the hours of the units for a chosen month, with a legend of the colours under the table.
 * The chosen day serves twice: widened to the whole month it shapes the request, and as it stands
 * it tells the table builder which days need a column.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { usePeriod, written } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { wholeMonth } from '../periods';
import { getLMTimeWorkK8Data } from '../requests';
import { texts } from '../texts';
import { hourColors, hoursTable } from '../workforce';

/** How long the units work, through a month. */
export default function LMTimeWorkK8() {
  const [day, period] = usePeriod('month', {
    label: 'Chọn tháng',
    min: dayjs('2000-02-01'),
    max: dayjs('2200-06-30'),
  });
  // The field yields a single day, while the query needs both ends of its month as written text.
  const { from, to } = wholeMonth(day);
  const report = useFetch(getLMTimeWorkK8Data({ tuNgay: written(from), denNgay: written(to) }));
  const { data } = report;
  // The day is a dependency beside the data, because days without any hours get columns too. The
  // builder puts four columns before the days, the same number that is given as stay below.
  const { units, columns } = useMemo(() => hoursTable(data ?? [], day), [data, day]);
  return (
    <WideReport
      title={texts.lbTheoDoiGioLamViec_K8}
      report={report}
      columns={columns}
      stay={4}
      rows={units}
      rowHeight={NAME_HEIGHT}
      emptyText="Không có dữ liệu"
      below={units.length > 0 && <Legend />}
    >
      {period}
    </WideReport>
  );
}

/**
 * The limits repeat those by which the table is coloured, a plan of 9 hours and one hour above it.
 * A change of the plan has to be made here as well.
 */
const meanings = [
  { color: AppColors.white, text: 'Giờ TT < 9h' },
  { color: hourColors.atPlan, text: 'Giờ TT = 9h' },
  { color: hourColors.above, text: 'Giờ TT 9h-10h' },
  { color: hourColors.farAbove, text: 'Giờ TT > 10h' },
];

/**
 * The texts serve as keys, so no two meanings may have the same one.
 */
const Legend = () => (
  <View style={styles.legend}>
    <Text style={[AppTexts.strong, styles.line]}>KH: Kế hoạch K8</Text>
    <Text style={[AppTexts.strong, styles.line]}>TH: Thực hiện K8</Text>
    {meanings.map(({ color, text }) => (
      <View key={text} style={styles.entry}>
        <View style={[styles.box, { backgroundColor: color }]} />
        <Text style={AppTexts.body}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * Entries are half as wide as the legend, so they stand two to a row. A column gap on the legend
 * itself would push the second one onto the next line.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', padding: scaleSize(12), rowGap: scaleSize(8) },
  line: { width: '100%' },
  entry: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row', width: '50%' },
  box: { borderColor: AppColors.deepGrey, borderWidth: 1, height: scaleSize(20), width: scaleSize(20) },
});
