import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppSectionList } from '@/components/lists/AppSectionList';
import type { ListProps } from '@/components/lists/PagedListScreen';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber, formatNumberWithoutDecimal } from '@/utils/numbers';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { matches, totalOf } from './stock';
import type { ProductStockItem } from './types';

export const StockHead = () => (
  <View style={[styles.row, styles.head]}>
    <Text style={[styles.order, styles.headText]}>Mã PO</Text>
    <WholeText style={[styles.figure, styles.headText]}>Carton</WholeText>
    <WholeText style={[styles.figure, styles.headText]}>PCS</WholeText>
    <WholeText style={[styles.figure, styles.headText]}>Time</WholeText>
    <WholeText style={[styles.places, styles.headText]}>Location</WholeText>
  </View>
);

const Total = ({ icon, value }: { icon: string; value: number }) => (
  <Text style={styles.total}>
    <Icon name={icon} size={scaleSize(14)} color={AppColors.white} /> {formatNumber(value)}
  </Text>
);

const ItemHeader = ({ section: { title, data } }: { section: Section<ProductStockItem> }) => (
  <View style={styles.item}>
    <Text style={styles.itemText}>{title}</Text>
    <View>
      <Total icon="cube-outline" value={totalOf(data, 'soLuongThung')} />
      <Total icon="shirt-outline" value={totalOf(data, 'soLuong_SanPham')} />
    </View>
  </View>
);

const renderStock = ({ item }: { item: ProductStockItem }) => (
  <View style={styles.row}>
    <Text style={styles.order}>{item.po_no}</Text>
    <WholeText style={styles.figure}>{formatNumberWithoutDecimal(item.soLuongThung)}</WholeText>
    <WholeText style={styles.figure}>{formatNumberWithoutDecimal(item.soLuong_SanPham)}</WholeText>
    <WholeText style={styles.figure}>{formatNumberWithoutDecimal(item.thoiGian_LuuKho)}</WholeText>
    <Text style={styles.places}>{item.ma_ViTriKhoTP.replaceAll(', ', '\n')}</Text>
  </View>
);

/** Stock of a branch by item code, filtered by the search text. */
export function StockList({ data, search, ...list }: ListProps<ProductStockItem> & { search: string }) {
  const sections = useMemo(
    () =>
      sectionsBy(
        data.filter(item => matches(item, search)),
        ({ maHang }) => maHang,
      ),
    [data, search],
  );
  return (
    <AppSectionList
      {...list}
      data={sections}
      renderItem={renderStock}
      renderItemSeparator={() => null}
      sectionHeader={ItemHeader}
      sectionListProps={{ renderSectionFooter: undefined }}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: scaleSize(8) },
  order: { ...AppTexts.small, paddingHorizontal: scaleSize(8), width: '30%' },
  figure: { ...AppTexts.small, textAlign: 'right', width: '16%' },
  places: { ...AppTexts.small, textAlign: 'right', paddingRight: scaleSize(8), width: '22%' },
  head: { backgroundColor: AppColors.secondary2 },
  headText: { ...AppTexts.rowTitle, color: AppColors.white },
  item: {
    alignItems: 'center',
    backgroundColor: AppColors.deepAccent,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(4),
  },
  itemText: { ...AppTexts.strong, color: AppColors.white },
  total: { ...AppTexts.badge, textAlign: 'right' },
});
