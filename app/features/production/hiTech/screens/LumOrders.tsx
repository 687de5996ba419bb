import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { appendPage, emptyPage, type PagedList, type PagedRows, requestKeyOf } from '@/store/pagedList';
import { AppColors, AppFonts, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { loadOrders } from '../requests';
import type { LumOrderItem } from '../types';

type LumOrderTab = PagedList<LumOrderItem>;

/** Adds a page to the list. An empty first page doesn't remove the rows that are shown. */
const takeOrders = (held: LumOrderTab, orders: LumOrderItem[], loadMore: boolean): PagedRows<LumOrderItem> =>
  orders.length || loadMore || !held.results.length ? appendPage(held, orders, loadMore) : held;

const LumOrderRow = ({ order }: { order: LumOrderItem }) => (
  <TouchableOpacity style={styles.row} onPress={() => navigate('LumOrderDetail', order)} role="button">
    <Text style={[styles.text, styles.name]}>{order.tenPhanMem}</Text>
    <Text style={[styles.text, styles.unit]}>{order.tenDonVi}</Text>
    <WholeText style={[styles.text, styles.date]}>{formatDate(order.ngayDatHang, 'DD/MM/YYYY')}</WholeText>
  </TouchableOpacity>
);

const renderOrder = ({ item }: { item: LumOrderItem }) => <LumOrderRow order={item} />;
const keyOf = ({ id }: LumOrderItem) => String(id);
const noSeparator = () => null;

export default function LumOrders() {
  const { orderTitle, waitingApproval1, waitingApproval2, approval } = Strings.screens.hiTech.lum;
  const [type, setType] = useState(1);
  const [tabs, setTabs] = useState<Record<number, LumOrderTab>>(() => ({
    1: emptyPage(),
    2: emptyPage(),
    3: emptyPage(),
  }));
  const ask = (loai: number, loadMore: boolean) =>
    loadOrders(loai, loadMore ? tabs[loai].page + 1 : 1, orders =>
      setTabs(held => {
        const answers = requestKeyOf(loadOrders(loai, 1));
        return { ...held, [loai]: { ...takeOrders(held[loai], orders, loadMore), requestKey: answers } };
      }),
    );
  // `requesting` is false, as the app's own loading indicator covers the list.
  const list = usePagedList({ ...tabs[type], requesting: false }, ask, type);
  return (
    <FeatureScreen title={orderTitle}>
      <SegmentedHeader
        listItem={[waitingApproval1, waitingApproval2, approval].map((name, index) => ({
          id: index + 1,
          name: name.toUpperCase(),
        }))}
        value={type}
        onSelectedItem={id => (id === type ? list.onRefresh() : setType(id))}
      />
      <AppFlatList
        key={type}
        {...list}
        renderItem={renderOrder}
        keyExtractor={keyOf}
        renderItemSeparator={noSeparator}
      />
    </FeatureScreen>
  );
}

const border = { borderColor: AppColors.lineDivider, borderRightWidth: 1 };

const narrow = { ...AppTexts.fine, paddingHorizontal: scaleSize(3), textAlign: 'center' } as const;

const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderColor: AppColors.lineDivider,
    flexDirection: 'row',
    minHeight: scaleSize(44),
  },
  text: {
    ...AppTexts.small,
    lineHeight: scaleSize(18),
    paddingHorizontal: scaleSize(6),
    paddingVertical: scaleSize(12),
  },
  name: { ...AppFonts.medium600, ...border, flex: 1, paddingLeft: scaleSize(10) },
  unit: { ...border, ...narrow, width: scaleSize(60) },
  date: { ...narrow, width: scaleSize(90) },
});
