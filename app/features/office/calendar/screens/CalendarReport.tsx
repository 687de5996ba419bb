/*
 * Reports by department who has entered nothing in the calendar, for a week that the user can
 * change. The chosen `day` is the only source: the week number, the year, the request and the
 * dates in the bar are all derived from it. The arrows and the day picker therefore just set
 * another day, and the report for its week is fetched.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

import { loadReportChuaNhap2Tuan } from '../requests';
import type { ReportPerson } from '../types';

const noGap = () => null;

/**
 * Without `soNgay` the last column stays blank, while 0 is shown as "0 ngày".
 */
const renderPerson = ({ item: { hoTen, tenChucVu, soNgay } }: { item: ReportPerson }) => (
  <View style={styles.person}>
    <Text style={[AppTexts.small, styles.name]}>{hoTen}</Text>
    <Text style={[AppTexts.small, styles.position]}>{tenChucVu}</Text>
    <Text style={[AppTexts.small, styles.days]}>{soNgay !== undefined && `${soNgay} ngày`}</Text>
  </View>
);

/** Who has entered nothing in the calendar in the two weeks up to the chosen one, by department. */
export default function CalendarReport() {
  const [day, setDay] = useDay();
  const [picking, setPicking] = useState(false);
  // The year a week counts to isn't always the day's.
  const [week, year] = [day.isoWeek(), day.isoWeekYear()];
  // The week and year must be sent as a pair: 30/12/2024 belongs to week 1 of 2025, so it asks for
  // 1 and 2025.
  const report = useFetch(loadReportChuaNhap2Tuan(week, year));
  const sections = useMemo(
    () => sectionsBy(report.data ?? [], ({ tenPhongBan }) => tenPhongBan),
    [report.data],
  );

  // `startOf('week')` follows the dayjs locale, whereas `isoWeek` counts from Monday. They agree
  // on Sundays only while the locale's week starts on Monday, too.
  const monday = day.startOf('week');
  const text = `Tuần ${week}/${year}`;
  // Moving the day by seven avoids counting with week numbers at the turn of a year: from
  // 25/12/2024, in week 52/2024, one step leads to 01/01/2025, in week 1/2025.
  const turn = (label: string, icon: string, weeks: number) => (
    <IconButton icon={icon} label={label} size={26} onPress={() => setDay(day.add(weeks, 'week'))} />
  );
  // The bar shows both weeks of the report, not just the chosen one. For 14/05/2025 the Monday is
  // 12/05, so it reads "05/05 - 18/05".
  const span = (first: Day, last: Day) => `${first.format('DD/MM')} - ${last.format('DD/MM')}`;
  return (
    <FeatureScreen title={Strings.screens.calendar.report}>
      <View style={styles.bar}>
        {turn('Tuần trước', 'chevron-back', -1)}
        <TouchableOpacity
          style={styles.week}
          onPress={() => setPicking(true)}
          role="button"
          aria-label={`Chọn tuần: ${text}`}
        >
          <Text style={AppTexts.heading}>{text}</Text>
          <Text style={AppTexts.note}>{span(monday.subtract(1, 'week'), monday.endOf('week'))}</Text>
        </TouchableOpacity>
        {turn('Tuần sau', 'chevron-forward', 1)}
      </View>
      <AppSectionList
        data={sections}
        renderItem={renderPerson}
        renderItemSeparator={noGap}
        titleSectionStyle={AppTexts.strong}
        dataSource={report}
        emptyText="Mọi người đều đã nhập lịch"
      />
      <PeriodSheet
        kind="day"
        visible={picking}
        value={day}
        onChange={setDay}
        onClose={() => setPicking(false)}
      />
    </FeatureScreen>
  );
}

/**
 * The columns share the width 5 : 5 : 2 in each row, whatever their texts, so the borders line up
 * from person to person.
 */
const styles = StyleSheet.create({
  bar: commonStyles.linedRow,
  week: { alignItems: 'center', flex: 1 },
  person: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    marginHorizontal: scaleSize(10),
  },
  name: { flex: 5, paddingVertical: scaleSize(10) },
  position: {
    borderColor: AppColors.lineDivider,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    flex: 5,
    padding: scaleSize(10),
  },
  days: { flex: 2, paddingVertical: scaleSize(10), textAlign: 'right' },
});
