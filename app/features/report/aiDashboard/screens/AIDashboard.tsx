/*
 * Lays out the dashboard: a search button as header, then month cards in a sideways list,
 * indicators and recent functions, all in one vertical scroll. Each month card has a small wrapper
 * that fetches its report, derives the branches from it and passes both on. The only state of the
 * screen itself is whether the search is open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useToday } from '@/components/hooks/useToday';
import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useStatusBar } from '@/components/screens/statusBar';
import { canViewMenuWhite } from '@/features/main/home/permissions';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { productionChoice, revenueChoice } from '../../sales/comparison';
import { getProductionInPlace, getRevenueInPlace } from '../../sales/requests';
import { texts } from '../../texts';
import { DashboardSearch } from '../DashboardSearch';
import { Indicators } from '../Indicators';
import { MonthCard } from '../MonthCard';
import { RecentFunctions } from '../RecentFunctions';
import { SectionTitle } from '../SectionTitle';
import { AIDashboardSlice } from '../slice';

/**
 * The cards keep no choice of branches, so each render starts from this empty one and takes just
 * `chosen` from the result.
 */
const none = { offered: [], chosen: [] };

/**
 * A component of its own, so that its fetch loads, fails and retries apart from the other card's.
 */
function Production() {
  const today = useToday();
  // `month()` counts from 0: in March it gives 2, and the request asks for month 3.
  const report = useFetch(getProductionInPlace(today.month() + 1, today.year()));
  // Before the report is there the list is empty, which does no harm as `MonthCard` reads it only
  // once it has rows.
  const branches = report.data ? productionChoice(none, report.data).chosen : [];
  return <MonthCard title={texts.doanhSoSanXuat} report={report} branches={branches} screen="ReportSX" />;
}

/**
 * Takes the same path as `Production`, but with its own request, its own way to choose branches
 * and another target screen.
 */
function Revenue() {
  const today = useToday();
  const report = useFetch(getRevenueInPlace(today.month() + 1, today.year()));
  const branches = report.data ? revenueChoice(none, report.data).chosen : [];
  return <MonthCard title={texts.doanhThuTieuThu} report={report} branches={branches} screen="ReportKD" />;
}

/**
 * The default export, because the tab's entry loads this module with a dynamic `import()`.
 */
export default function AIDashboard() {
  // Kept here because the button in the header opens the search while the search closes itself
  // through `onClose`.
  const [searching, setSearching] = useState(false);
  // One flag decides both the status bar style and the header's background. Keep them together, or
  // the bar's content may not stand out from the header.
  const white = canViewMenuWhite();
  useStatusBar(white ? 'dark' : 'light');
  return (
    <FeatureScreen
      slice={AIDashboardSlice}
      header={
        <View style={[styles.header, white && styles.white]}>
          <TouchableOpacity style={styles.search} onPress={() => setSearching(true)} role="button">
            <Icon name="search-outline" size={scaleSize(20)} color={AppColors.deepGrey} />
            <Text style={AppTexts.note}>Tìm kiếm</Text>
          </TouchableOpacity>
        </View>
      }
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.part}>
          <SectionTitle title="Gợi ý cho bạn" aside="Tất cả" />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.carousel}
            contentContainerStyle={styles.cards}
          >
            <Production />
            <Revenue />
          </ScrollView>
        </View>
        <View style={[styles.part, styles.grey]}>
          <SectionTitle title="Cảnh báo" aside="Tất cả" />
          <Indicators />
        </View>
        <View style={styles.part}>
          <SectionTitle title="Gần đây" aside="Tất cả" />
          <RecentFunctions />
        </View>
      </ScrollView>
      <DashboardSearch visible={searching} onClose={() => setSearching(false)} />
    </FeatureScreen>
  );
}

/**
 * `carousel` takes back the side padding of 20 that `part` adds, and `cards` puts the same 20
 * inside the scrolled content. Change the three together, or the first card no longer lines up
 * with its heading.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.secondary2, padding: scaleSize(8) },
  white: { backgroundColor: AppColors.white },
  search: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary2,
    borderRadius: 5,
    borderWidth: 2,
    columnGap: scaleSize(8),
    flexDirection: 'row',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(10),
  },
  part: { paddingBottom: scaleSize(15), paddingHorizontal: scaleSize(20) },
  // Cards go on to the edge of the screen.
  carousel: { marginHorizontal: -scaleSize(20) },
  cards: { gap: scaleSize(15), paddingHorizontal: scaleSize(20) },
  grey: { backgroundColor: AppColors.disable },
});
