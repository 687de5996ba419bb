/*
 * Draws one dashboard card: sums and a chart of the branches for a month, with the report's title
 * under them. The caller does the fetching and hands over the whole result, so the card keeps no
 * state and shows loading, failure and data from the same object. A press anywhere on the content
 * opens the report screen that was passed in.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import type { FetchResult } from '@/components/hooks/useFetch';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { navigate } from '@/navigation/NavigationService';
import { isAllOmitted } from '@/services/response/isAllOmitted';
import { AppColors, AppTexts, font, scaleSize, widthShare } from '@/theme';

import { monthFigure, summaryOf } from '../sales/comparison';
import type { BranchReportRow, ReportBranch } from '../sales/types';

interface Props {
  title: string;
  /**
   * Without `change`, the card can read the fetched rows but is given no way to alter them.
   */
  report: Omit<FetchResult<{ unit: string; data?: BranchReportRow[] }>, 'change'>;
  branches: readonly ReportBranch[];
  /**
   * Handed to `navigate` as it is, so a card for another report needs its route name added here.
   */
  screen: 'ReportSX' | 'ReportKD';
}

/** This month of the branches, which leads to the whole report. */
export function MonthCard({ title, report, branches, screen }: Props) {
  // The outer `data` is the answer, the inner one its optional list. `rows` is therefore undefined
  // both before an answer and for an answer without a list; the placeholder branch tests
  // `report.data` to tell these apart.
  const rows = report.data?.data;
  return (
    <View style={styles.card}>
      <LoadingOrRetry dataSource={report} failed="Chưa tải được báo cáo" />
      <TouchableOpacity
        style={styles.content}
        onPress={() => navigate(screen)}
        role="button"
        aria-label={title}
      >
        {rows?.length && !isAllOmitted(rows) ? (
          <>
            <View style={styles.head}>
              <Text style={styles.sums}>{summaryOf(rows, branches)}</Text>
              <Text style={AppTexts.aside}>{report.data?.unit}</Text>
            </View>
            <View style={styles.chart}>
              <FigureChart figure={monthFigure(rows, branches, [], 1)} height={scaleSize(170)} />
            </View>
          </>
        ) : (
          report.data && <DataPlaceholder rows={rows} emptyText="Không có dữ liệu" />
        )}
        <Text style={styles.title}>{title}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * `content` fills the card and packs its children at the bottom, so the title stays there even
 * while neither chart nor placeholder is drawn.
 */
const styles = StyleSheet.create({
  card: {
    borderColor: AppColors.lineDivider,
    borderRadius: 10,
    borderWidth: 1,
    minHeight: scaleSize(250),
    padding: scaleSize(10),
    width: widthShare(80),
  },
  content: { flex: 1, gap: scaleSize(8), justifyContent: 'flex-end' },
  head: { columnGap: scaleSize(8), flexDirection: 'row', justifyContent: 'space-between' },
  sums: { ...font(12, 'bold'), flexShrink: 1 },
  // A press on the chart is one on the card.
  chart: { pointerEvents: 'none' },
  title: { ...AppTexts.strong, textAlign: 'center' },
});
