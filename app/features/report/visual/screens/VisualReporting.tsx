/*
 * Shows the reports as a carousel of cards, the first of which puts four small reports side by
 * side. The index of the card tells through `shownAt` which reports it needs; `asked` collects
 * their names, and a name in it makes `useReport` fetch. Turning to a card reloads what was asked
 * before and asks for the rest. The data then goes through `figuresOf` to become charts, which
 * `Drawn` shows along with loading, failure and emptiness.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { Figure } from '@/components/charts/figure';
import { FigureChart } from '@/components/charts/FigureChart';
import { roomOf } from '@/components/charts/room';
import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import type { Loadable } from '@/components/hooks/useLoad';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppColors, AppTexts, scaleSize, screenWidth } from '@/theme';

import { texts } from '../../texts';
import { type Drawings, inShort, whole } from '../cards';
import { Carousel } from '../Carousel';
import { requests } from '../requests';
import type { ReportName, Reports } from '../types';

/**
 * The padding of a card, which `scrolls` also takes off the screen width on both sides. The two
 * have to agree, or a chart would be measured for a width that it doesn't get.
 */
const PADDING = scaleSize(10);
/** The height of the charts on the overview. */
const SMALL = scaleSize(90);

/**
 * `as const` keeps the names as literal types, so that they can serve as keys of `reports` and
 * `requests`.
 */
const overview = [
  ['revenue', 'DOANH THU'],
  ['sales', 'DOANH SỐ'],
  ['efficiency', 'HIỆU QUẢ TTN'],
  ['attendance', 'LAO ĐỘNG'],
] as const;

/** After the overview, a report a card. */
const cards: [title: string, report?: ReportName][] = [
  ['Tổng quan'],
  ['Doanh thu', 'revenue'],
  ['TOP 10 Doanh thu theo khách hàng', 'customers'],
  ['Doanh số', 'sales'],
  ['Năng lực sản xuất', 'capacity'],
  ['Lao động đi làm', 'attendance'],
  ['Năng suất lao động', 'productivity'],
  ['Hiệu quả trước trích nộp', 'efficiency'],
];
const titles = cards.map(([title]) => title);
/**
 * The reports on a card. Card 2 gives `['customers']`; card 0 names no report and so gives the
 * four of the overview.
 */
const shownAt = (index: number): ReportName[] => {
  const [, report] = cards[index];
  return report ? [report] : overview.map(([name]) => name);
};

/**
 * A report that wasn't asked for passes undefined instead of a request. The hook itself still runs
 * on each render, as React requires, so the condition has to stay inside the argument.
 */
const useReport = <N extends ReportName>(name: N, asked: ReportName[]): FetchResult<Reports[N]> =>
  useFetch<Reports[N]>(asked.includes(name) ? requests[name]() : undefined);

/** Whether a chart has more columns than fit on the screen, so that it scrolls itself. */
const scrolls = (figure: Figure) =>
  'categories' in figure && roomOf(figure, screenWidth - 2 * PADDING).shown < figure.categories.length;

/**
 * A figure with slices is measured by them, one without by its categories.
 */
const isEmpty = (figure: Figure) => !('slices' in figure ? figure.slices : figure.categories).length;

interface DrawnProps {
  dataSource: Loadable;
  figures: Figure[];
  /**
   * Given for the small charts of the overview; a card of its own leaves it out.
   */
  height?: number;
}

/**
 * Charts stay visible while they are reloaded, with a message if that fails. If one of two periods has no
 * figures, only the other chart is shown.
 */
const Drawn = ({ dataSource, figures, height }: DrawnProps) => (
  <>
    <LoadingOrRetry dataSource={dataSource} failed="Chưa tải được báo cáo" />
    {figures.map((figure, index) => (
      <FigureChart key={index} figure={figure} height={height} emptyText="" />
    ))}
    {figures.length > 0 && figures.every(isEmpty) && <EmptyState text="Không có dữ liệu" />}
  </>
);

/** The company's figures at a glance, card by card; each is read whenever the user comes to it. */
export default function VisualReporting() {
  const [index, setIndex] = useState(0);
  // The reports of the cards visited so far. Names are added but not removed, so a report keeps
  // its data when the user turns away.
  const [asked, setAsked] = useState(() => shownAt(0));
  // One hook call for each report, written out so that their number and order stay the same on
  // each render.
  const reports = {
    revenue: useReport('revenue', asked),
    sales: useReport('sales', asked),
    efficiency: useReport('efficiency', asked),
    attendance: useReport('attendance', asked),
    customers: useReport('customers', asked),
    capacity: useReport('capacity', asked),
    productivity: useReport('productivity', asked),
  };
  // Reports not asked for yet are skipped, because adding them to `asked` starts their first
  // fetch.
  const reload = (at: number) =>
    shownAt(at)
      .filter(name => asked.includes(name))
      .forEach(name => reports[name].reload());
  // Here `reload` still sees the `asked` of the current render. Going from card 0 to card 1
  // reloads `revenue`, which the overview has asked for; going on to card 2 reloads nothing, and
  // `customers` is fetched because it joins `asked`.
  const turnTo = (next: number) => {
    reload(next);
    // The set drops names that are there already, since the overview shares four reports with
    // later cards.
    setAsked(before => [...new Set([...before, ...shownAt(next)])]);
    setIndex(next);
  };
  // Picks data and drawing by the same name, which lets the compiler check that they belong
  // together. Without data there are no figures, and `Drawn` then shows no "empty" message; that
  // one needs figures that are all empty.
  const figuresOf = <N extends ReportName>(
    name: N,
    { [name]: of }: { [K in N]: FetchResult<Reports[K]> },
    { [name]: by }: Drawings<N>,
  ) => (of.data === undefined ? [] : by(of.data));
  const [, report] = cards[index];
  // Stays empty on the overview, so its small charts don't count for `scrolls`.
  const figures = report ? figuresOf(report, reports, whole) : [];
  // The index as key gives each card a new scroll view, so a card starts at its top and not where
  // the last one was left.
  return (
    <FeatureScreen title={texts.visualReporting}>
      <Carousel titles={titles} index={index} onChange={turnTo} scrolls={figures.some(scrolls)}>
        <ScrollView
          key={index}
          contentContainerStyle={report ? styles.card : styles.overview}
          refreshControl={pullToRefresh(() => reload(index))}
        >
          {report ? (
            <Drawn dataSource={reports[report]} figures={figures} />
          ) : (
            overview.map(([name, title]) => (
              <View key={name} style={styles.quarter}>
                <Text style={AppTexts.strong}>{title}</Text>
                <Drawn
                  dataSource={reports[name]}
                  figures={figuresOf(name, reports, inShort)}
                  height={SMALL}
                />
              </View>
            ))
          )}
        </ScrollView>
      </Carousel>
    </FeatureScreen>
  );
}

/**
 * Quarters of half the width wrap into two rows of two.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(20), padding: PADDING },
  overview: { flexDirection: 'row', flexWrap: 'wrap' },
  quarter: {
    borderBottomWidth: 1,
    borderColor: AppColors.lineDivider,
    borderRightWidth: 1,
    gap: scaleSize(8),
    padding: scaleSize(8),
    width: '50%',
  },
});
