/*
 * Shows the number of checks per branch, grouped by month, and leads from there to the checks
 * themselves. The reply for one kind of check is cut into sections, and pressing a row opens the
 * list screen with that row as its query. The floating button only opens the sheet for a new
 * check, which is kept beside the list and shown by a local flag.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { emptyTextOf, useReply } from '@/components/hooks/useReply';
import { Icon } from '@/components/icons/Icon';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { Divider, Row } from '@/components/rows/rows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import type { Section } from '@/utils/sectionsBy';
import replaceChiNhanh from '@/utils/shorteners';

import { QALeaderSlice } from '../../slice';
import { KIND } from '../choices';
import { monthsOf } from '../months';
import { NewCheckSheet } from '../NewCheckSheet';
import { get_Main } from '../requests';
import type { MonthRow } from '../types';

/**
 * The whole row travels as route data, since the list screen uses it both as its query and for its
 * title. It is spread after `idLoaiKiem`, so a field of that name in the row would win.
 */
const renderMonth = ({ item }: { item: MonthRow }) => (
  <Row style={styles.row} onPress={() => navigate('QALeader_List', { data: { idLoaiKiem: KIND, ...item } })}>
    <Text style={styles.name}>{replaceChiNhanh(item.tenDonVi)}</Text>
    <Text style={AppTexts.heading}>{item.tongSo}</Text>
    <Icon name="chevron-forward-outline" size={scaleSize(20)} color={AppColors.deepGrey} />
  </Row>
);

/**
 * Uses the same `name` style and side padding as the rows; change them together, or the headings
 * no longer line up with their columns.
 */
const Heads = () => (
  <Row style={styles.heads}>
    <Text style={[AppTexts.note, styles.name]}>Chi nhánh</Text>
    <Text style={AppTexts.note}>Số lần kiểm</Text>
  </Row>
);

/** How often each branch was checked, month by month; new checks begin here. */
export default function QALeader() {
  const months = useReply(get_Main(KIND));
  // The fallback to an empty list sits inside the memo: as a dependency, a new `[]` at each render
  // would make it group again every time. Before the first reply there are simply no sections.
  const sections = useMemo(() => monthsOf(months.reply?.results ?? []), [months.reply]);
  const [choosing, setChoosing] = useState(false);
  return (
    <FeatureScreen slice={QALeaderSlice} title="QA Leader">
      <Heads />
      <AppSectionList<MonthRow, Section<MonthRow>>
        data={sections}
        renderItem={renderMonth}
        keyExtractor={({ donViID }) => String(donViID)}
        renderItemSeparator={Divider}
        headerStyle={styles.month}
        titleSectionStyle={AppTexts.onColour}
        emptyText={emptyTextOf(months)}
        onRefresh={months.reload}
        sectionListProps={{ contentContainerStyle: styles.list }}
      />
      <FloatingButton label="Tạo lần kiểm tra" onPress={() => setChoosing(true)} />
      <NewCheckSheet visible={choosing} onClose={() => setChoosing(false)} />
    </FeatureScreen>
  );
}

/**
 * `name` takes the free width and so pushes the count to the right edge. In the headings it
 * follows `AppTexts.note` in the style array, so where both set a property, `name` wins.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    columnGap: scaleSize(8),
    flexDirection: 'row',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: AppMetrics.padding,
  },
  heads: {
    flexDirection: 'row',
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(8),
  },
  name: { ...AppTexts.body, flex: 1 },
  month: { backgroundColor: AppColors.deepAccent, paddingVertical: scaleSize(6) },
  // The last row can be pressed beside the floating button.
  list: { paddingBottom: scaleSize(80) },
});
