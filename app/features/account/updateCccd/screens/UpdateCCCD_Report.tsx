/*
 * Lists past card updates under a heading for each day, in four columns that the head and the rows
 * share. Pages come from `getHistory` and are held in the feature's slice, from which this screen
 * reads them. Tapping a row opens `UpdateCCCD_ScanQR` with that entry, which makes that screen
 * show the past update instead of a new scan.
 */
import type { ReactNode } from 'react';
import { type SectionListRenderItem, StyleSheet, Text, View } from 'react-native';

import { SectionedRows } from '@/components/lists/SectionedRows';
import { usePagedList } from '@/components/lists/usePagedList';
import { Row } from '@/components/rows/Row';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getHistory } from '../requests';
import { UpdateCCCDSlice } from '../slice';
import type { CccdHistoryEntry } from '../types';

/**
 * Entries with the same formatted day belong to one section; the time of day is dropped.
 */
const dayOf = ({ createdAt }: CccdHistoryEntry) => formatDate(createdAt, 'DD-MM-YYYY');

/** The address has more room than the name. */
const shares = [0.3, 1.1, 1.5, 1.5];

/**
 * Widths go by position, so `texts` must hold four entries in the order of `shares`. The shares
 * add up to 4.4: the name's 1.1 gets a quarter of the free width. Head and rows use the same
 * numbers, which keeps the columns in line.
 */
const Cells = ({ texts, isHead }: { texts: ReactNode[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {texts.map((text, index) => (
      <Text
        key={index}
        style={[isHead ? styles.title : styles.cell, styles.column, { flex: shares[index] }]}
        // Larger letters would break the numbers in two.
        maxFontSizeMultiplier={1.05}
      >
        {text}
      </Text>
    ))}
  </View>
);

/**
 * The zero-width space after the slash lets the line break between the two numbers rather than
 * inside one.
 */
const renderItem: SectionListRenderItem<CccdHistoryEntry> = ({ item, index }) => (
  <Row onPress={() => navigate('UpdateCCCD_ScanQR', { data: item })}>
    <Cells texts={[index + 1, item.hoTen, item.diaChi, `${item.cccd}/\u200b${item.cmnd}`]} />
  </Row>
);

/** Whose cards have been brought up to date, by day. */
export default function UpdateCCCD_Report() {
  const { data_history, requesting } = useAppSelector(state => state.UpdateCCCDReducer);
  // `requesting` goes to the list along with the page, while the screen itself is told
  // `busy={false}`.
  const list = usePagedList({ ...data_history, requesting }, getHistory, {});
  return (
    <FeatureScreen slice={UpdateCCCDSlice} title="Báo cáo" busy={false}>
      <Cells isHead texts={['#', 'Họ tên', 'Địa chỉ', 'CCCD']} />
      <SectionedRows {...list} renderItem={renderItem as never} sectionOf={dayOf} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: scaleSize(8), flexDirection: 'row', padding: scaleSize(8) },
  column: { minWidth: 0 },
  head: { backgroundColor: AppColors.section },
  title: AppTexts.strong,
  cell: AppTexts.small,
});
