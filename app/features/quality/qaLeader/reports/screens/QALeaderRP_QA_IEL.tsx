/*
 * Shows the figures of the branches for a range of months. Choosing a month replaces one end of
 * the range, and the range, cut down to months, becomes the query of the request. The fetched rows
 * go straight into the shared table; the range is all that the screen itself keeps.
 */
import { StyleSheet, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { AppColors, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { QALeaderSlice } from '../../slice';
import { branchColumns } from '../columns';
import { ReportTable } from '../ReportTable';
import { onGetReport_QA_InEndLine } from '../requests';

/**
 * The request takes months, so the days within the range are dropped.
 */
const MONTH = 'MM-YYYY';

/**
 * A function, so that the year is worked out when it is called and not once when the module loads.
 * Formatted, the range runs from month 01 to month 12 of that year.
 */
const thisYear = () => ({ from: dayjs().startOf('year'), to: dayjs().endOf('year') });

/** How well the branches sew, as the three kinds of inspection see it. */
export default function QALeaderRP_QA_IEL() {
  const [range, setRange] = useTodayDefaults(thisYear);
  const { from, to } = range;
  const report = useFetch(onGetReport_QA_InEndLine({ from: from.format(MONTH), to: to.format(MONTH) }));
  // Builds the field for one end; the spread keeps the other end as it was.
  const month = (label: string, end: keyof typeof range) => (
    <PeriodField
      required
      kind="month"
      label={label}
      value={range[end]}
      onChange={chosen => setRange({ ...range, [end]: chosen })}
      style={styles.month}
    />
  );
  // The total is found by object identity, so a branch with the same figures isn't tinted by
  // mistake.
  return (
    <FeatureScreen slice={QALeaderSlice} title="Báo cáo QA - INEndLine">
      <View style={styles.months}>
        {month('Từ tháng', 'from')}
        {month('Đến tháng', 'to')}
      </View>
      <FetchedScroll dataSource={report}>
        {({ results }) => (
          <ReportTable
            columns={branchColumns}
            rows={results}
            // The last row is the total.
            rowColor={row => (row === results.at(-1) ? AppColors.section : undefined)}
            dataSource={report}
          />
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  months: { columnGap: scaleSize(8), flexDirection: 'row' },
  month: { flex: 1 },
});
