/*
 * Shows the stock of fabric rolls in one warehouse, grouped into sections. The chosen warehouse
 * makes up the query, and the reply is read back from the store together with the warehouses to
 * choose from. The search text stays out of the query: it goes straight to the list, where
 * `stockSections` applies it to the rows already held. The table head sits with the filters, so it
 * isn't part of the scrolling list.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useSearch } from '@/components/hooks/useSearch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { type ListProps, PagedListScreen } from '@/components/lists/PagedListScreen';
import { Divider } from '@/components/rows/rows';
import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { wholeList } from '@/store/pagedList';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { texts } from '../../texts';
import { emptyTextOf, useWarehouse, WarehouseField } from '../../WarehouseField';
import { getPackingListStock } from '../actions';
import { SmartInventorySlice } from '../slice';
import { stockAgeStyle, stockSections } from '../stock';
import type { StockItem } from '../types';

/**
 * Uses the same column styles as `renderStock`; a width changed for one but not the other would
 * put titles and figures out of line.
 */
const Head = () => (
  <View style={[styles.row, styles.head]}>
    <Text style={[styles.fabric, styles.headText]}>Tên vải</Text>
    <WholeText style={[styles.figure, styles.headText]}>Số cuộn</WholeText>
    <WholeText style={[styles.figure, styles.wide, styles.headText]}>YDS</WholeText>
    <WholeText style={[styles.figure, styles.headText]}>TG</WholeText>
  </View>
);

/**
 * Kept outside the component, as it needs nothing but the item, so the list gets the same function
 * at each drawing. The third text is left out where `soKien` is empty or 0, and the style of the
 * last figure depends on the age it shows.
 */
const renderStock = ({ item }: { item: StockItem }) => (
  <View style={styles.row}>
    <View style={styles.fabric}>
      <Text style={AppTexts.small}>{item.chungLoai}</Text>
      <Text style={AppTexts.small}>{item.tenMau}</Text>
      {!!item.soKien && <Text style={AppTexts.small}>{item.soKien}</Text>}
    </View>
    <WholeText style={styles.figure}>{item.soCuon}</WholeText>
    <WholeText style={[styles.figure, styles.wide]}>{formatNumber(item.soLuong)}</WholeText>
    <WholeText style={[styles.figure, stockAgeStyle(item.tuoiTon)]}>{formatNumber(item.tuoiTon)}</WholeText>
  </View>
);

/**
 * The spread comes first, so the sections replace the plain rows in `data`, and the general empty
 * text steps in only where none was passed.
 */
function StockList({ data, search, ...list }: ListProps<StockItem> & { search: string }) {
  // Sections are built again only for new rows or another search text.
  const sections = useMemo(() => stockSections(data, search), [data, search]);
  return (
    <AppSectionList
      {...list}
      data={sections}
      renderItem={renderStock}
      renderItemSeparator={Divider}
      headerStyle={styles.item}
      titleSectionStyle={styles.itemText}
      emptyText={list.emptyText ?? Strings.common.emptyList}
      sectionListProps={{ renderSectionFooter: undefined }}
    />
  );
}

/** What lies in a warehouse, by item code. */
export default function Stock() {
  // Both lists live in the hub's slice; the warehouses are therefore still there when the stock is
  // asked for again.
  const { listStock, listKho } = useAppSelector(state => state.SmartInventoryReducer);
  // The choice is remembered between screens and has to be read first. Until `khoRead` is true the
  // query is undefined, so the initial choice with id 0 isn't taken for the user's. If none was
  // ever chosen, the query does carry id 0, and the empty text then asks for a warehouse.
  const [kho, setKho, khoRead] = useWarehouse();
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={SmartInventorySlice}
      title={texts.stock}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <Head />
        </>
      }
      query={khoRead ? { id_Kho: kho.id_Kho } : undefined}
      held={wholeList(listStock)}
      ask={getPackingListStock}
      emptyText={emptyTextOf(kho)}
      renderList={list => <StockList {...list} search={search} />}
    />
  );
}

/**
 * The three figures take 16%, 22% and 16% of the row, and the fabric's texts fill the remaining
 * 46%. `wide` must come after `figure` in a style list, since the later width wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: scaleSize(30) },
  fabric: { paddingHorizontal: scaleSize(8), flex: 1 },
  figure: { ...AppTexts.small, paddingHorizontal: scaleSize(4), textAlign: 'right', width: '16%' },
  wide: { width: '22%' },
  head: { alignItems: 'center', backgroundColor: AppColors.secondary2 },
  headText: font(12, 'bold', AppColors.white),
  item: {
    backgroundColor: AppColors.deepAccent,
    marginBottom: scaleSize(4),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(6),
  },
  itemText: font(14, 'bold', AppColors.white),
});
