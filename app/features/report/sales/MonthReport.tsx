/*
 * Shows one month of the branches as a table or a chart, for whichever report supplies `ask` and
 * `choiceAfter`. The month picked goes into `ask`, and each new response passes through
 * `choiceAfter`, which settles the branches offered and chosen. Those chosen branches, together
 * with the pressed comparisons, then feed the summary, the table and the chart alike. Response and
 * choice are kept in one state, so that a response is applied once and later presses are not
 * overwritten by it.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { type FetchAction, useFetch } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { usePeriod } from '@/components/reports/periods';
import { namesOf } from '@/components/reports/WideReport';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { AppColors, AppTexts, scaleSize, screenHeight } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import {
  type Choice,
  type Comparison,
  comparisons,
  monthFigure,
  reachedText,
  rowOf,
  summaryOf,
  toggled,
  type View as ReportView,
  views,
} from './comparison';
import type { BranchReportRow } from './types';

/**
 * `Month` is the whole response, so a report can take its branches from fields that this component
 * does not know.
 */
interface Props<Month> {
  title: string;
  /**
   * `month` runs from 1 to 12.
   */
  ask: (month: number, year: number) => FetchAction<Month>;
  /** Returns the branches that can be compared, once a month is loaded. Has to be defined outside the component. */
  choiceAfter: (held: Choice, month: Month) => Choice;
}

/**
 * One chosen branch in the table. `row` is undefined if the month has no figures for it; the
 * branch then keeps its name with blank amounts.
 */
interface Line {
  tenTat: string;
  row?: BranchReportRow;
}

/** The company has data since February 2012. */
const bounds = { min: dayjs('2012-02-01'), max: 'today' } as const;

/**
 * A column of one amount, either the sales themselves or something they are compared with.
 */
const valueColumn = (id: Comparison | 'thucHien', title: string, width: number): WideColumn<Line> => ({
  title,
  width,
  align: 'right',
  // Zero is left blank just like a missing row; a negative amount is still written.
  text: ({ row }) => (row?.[id] ? formatNumberWithoutDecimal(row[id]) : ''),
});

/** Compares a month of the branches with their plan and with other months. */
export function MonthReport<Month extends { unit: string; data?: BranchReportRow[] }>({
  title,
  ask,
  choiceAfter,
}: Props<Month>) {
  const [month, monthField] = usePeriod('month', bounds);
  // 3 is the table; the other two are the kinds of chart that `monthFigure` draws.
  const [view, setView] = useState<ReportView>(3);
  const [compared, setCompared] = useState<Comparison[]>(['keHoach']);
  // `month()` counts from 0, so January is asked for as 1.
  const report = useFetch(ask(month.month() + 1, month.year()));
  // `reply` is the response that the choice was last fitted to. It is split off here so that
  // `choiceAfter` and `toggled` see a plain choice.
  const [{ reply, ...choice }, setChoice] = useState<Choice & { reply?: Month }>({ offered: [], chosen: [] });
  // Setting state while rendering makes React render again at once, before the old choice is shown
  // with the new month. Storing the response as `reply` ends this: without it the condition would
  // stay true and the renders would not stop. While a month has no data yet, the choice stays as
  // it was.
  if (report.data && report.data !== reply)
    setChoice({ ...choiceAfter(choice, report.data), reply: report.data });
  const data = report.data?.data;
  // With no branches offered there is nothing to choose, so the prompt is kept for a list that the
  // user has emptied.
  const isNoneChosen = data && choice.offered.length > 0 && !choice.chosen.length;
  const emptyText = isNoneChosen ? 'Vui lòng chọn chi nhánh' : undefined;

  // The order comes from `comparisons`, not from the order of pressing. Names take 25 and the rest
  // share 75, counting two more columns for the sales and the percentage: the plan alone gives 75
  // / 3 = 25 each. With all four, 75 / 6 = 12.5 is raised to 15, and the table grows to 25 + 6 ×
  // 15 = 115.
  const columns = useMemo((): WideColumn<Line>[] => {
    const shown = comparisons.filter(({ id }) => compared.includes(id));
    const width = Math.max(75 / (shown.length + 2), 15);
    // The plan is split off to stand before the sales, so that plan, sales and percentage read as
    // one group, with the other comparisons after them.
    const [plan, others] = [
      shown.filter(({ id }) => id === 'keHoach'),
      shown.filter(({ id }) => id !== 'keHoach'),
    ];
    const columnOf = ({ id, name }: (typeof comparisons)[number]) => valueColumn(id, name, width);
    return [
      namesOf('Chi nhánh', 25, ({ tenTat }) => tenTat),
      ...plan.map(columnOf),
      valueColumn('thucHien', 'TH', width),
      { title: '%', width, align: 'right', text: ({ row }) => reachedText(row) },
      ...others.map(columnOf),
    ];
  }, [compared]);
  // Stays undefined until the month has loaded, which differs from an empty list, where no branch
  // is chosen. Rows follow the order of the chosen branches, not that of the response.
  const lines = useMemo(
    () => data && choice.chosen.map(branch => ({ tenTat: branch.tenTat, row: rowOf(data, branch) })),
    [data, choice.chosen],
  );

  // Toggling a branch has to put `reply` back, since `toggled` returns just the two lists.
  // Otherwise the check above would fit the same response again, and with `revenueChoice`
  // deselecting the last branch would bring the sewing ones straight back. Comparisons may all be
  // switched off, which leaves the sales and the percentage in the table.
  return (
    <FeatureScreen title={title}>
      <View style={styles.bar}>
        <View style={styles.month}>{monthField}</View>
        <SegmentedHeader listItem={views} value={view} onSelectedItem={setView} style={styles.views} />
      </View>
      <ChoiceChips
        label="So sánh với"
        entries={comparisons}
        isChosen={id => compared.includes(id)}
        onPress={id =>
          setCompared(held => (held.includes(id) ? held.filter(one => one !== id) : [...held, id]))
        }
        several
        inLine
      />
      <ChoiceChips
        label="Chi nhánh"
        entries={choice.offered.map(({ maCN, tenTat }) => ({ id: maCN, name: tenTat }))}
        isChosen={maCN => choice.chosen.some(branch => branch.maCN === maCN)}
        onPress={maCN => setChoice(({ reply: held, ...now }) => ({ ...toggled(now, maCN), reply: held }))}
        several
        inLine
      />
      {data && (
        <View style={styles.summary}>
          <Text style={styles.sums}>{summaryOf(data, choice.chosen)}</Text>
          <Text style={AppTexts.aside}>{report.data?.unit}</Text>
        </View>
      )}
      {view === 3 ? (
        <WideTable
          columns={columns}
          rows={lines}
          headColor={AppColors.deepAccent}
          dataSource={report}
          onRefresh={report.reload}
          {...(emptyText && { emptyText })}
        />
      ) : (
        <FetchedScroll dataSource={{ ...report, data: data }}>
          {rows => (
            <FigureChart
              figure={monthFigure(rows, choice.chosen, compared, view)}
              height={screenHeight / 2}
              emptyText={emptyText}
            />
          )}
        </FetchedScroll>
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  // With large letters the views move below the month.
  bar: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  month: { flexGrow: 1, minWidth: '46%' },
  views: { flexBasis: scaleSize(180), flexGrow: 1 },
  summary: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(8),
    justifyContent: 'space-between',
    padding: scaleSize(10),
  },
  sums: { ...AppTexts.strong, flexShrink: 1 },
});
