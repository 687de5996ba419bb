/*
 * Lists the cotton rolls in stock that match the search; a tap opens one by its `id_NhapKho`,
 * which is also the key of its row.
 */
import { StyleSheet } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { scaleSize } from '@/theme';

import { getDetailStock } from './requests';
import { nameOf, rollMatches } from './rules';
import type { StockRoll } from './types';

const renderRoll = ({ item: roll }: { item: StockRoll }) => (
  <InfoListItem
    title={nameOf(roll)}
    description={`Bộ phận: ${roll.tenBoPhan}\nSố lượng: ${roll.soLuong}\nKích thước: ${roll.kichThuoc}`}
    state={{ name: roll.tenTrangThai, tone: 'done' }}
    onPress={() => navigate('ConttonDetailImportItem', { id_NhapKho: roll.id_NhapKho })}
    style={styles.row}
  />
);

const keyOf = ({ id_NhapKho }: StockRoll) => String(id_NhapKho);

/** Every roll that is in stock. */
export function CottonStockList({ search }: { search: string }) {
  // The search isn't part of the request: the whole stock is fetched and filtered here.
  const rolls = useFetch(getDetailStock());
  // Until there is a reply, `data` is undefined rather than empty, and `dataSource` gives the list
  // the state of the request.
  return (
    <AppFlatList
      data={rolls.data?.filter(rollMatches(search))}
      renderItem={renderRoll}
      keyExtractor={keyOf}
      renderItemSeparator={Divider}
      dataSource={rolls}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(12) } });
