/*
 * Lists the violations with their usual amounts and filters them by name as the user types. The
 * whole list is fetched once and narrowed on the device, so a search sends no request. Rows have
 * no press action; with the right to update, a floating button leads to the screen for a new
 * violation.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { navigate } from '@/navigation/NavigationService';
import { AppMetrics, scaleSize } from '@/theme';
import { textMatches } from '@/utils/vietnamese';

import { AmountTexts } from '../AmountTexts';
import { canUpdateListContributor } from '../permissions';
import { getListLoiThuongGap } from '../requests';
import { NuoiPiSlice } from '../slice';
import type { LoiThuongGapItem } from '../types';

/**
 * Defined outside the component, like `idOf`, so the list gets the same functions on each render.
 * `styles` is declared further down, which works because it is read when a row is drawn, after the
 * module has loaded.
 */
const renderCategory = ({ item }: { item: LoiThuongGapItem }) => (
  <InfoListItem
    title={item.ten_LoiThuongGap}
    renderRight={() => <AmountTexts thu={item.soTien_Thu} chi={item.soTien_Chi} />}
    style={styles.row}
  />
);
const idOf = ({ id_LoiThuongGap }: LoiThuongGapItem) => String(id_LoiThuongGap);

/** The common violations, and what is usually paid for each. */
export default function NuoiPi_LoiThuongGap() {
  const { search, props } = useSearch('type');
  const categories = useFetch(getListLoiThuongGap());
  // Undefined until the fetch has delivered, which keeps "not loaded" apart from "nothing
  // matches", an empty array. It is worked out again only when the data or the search text
  // changes.
  const found = useMemo(
    () => categories.data?.result.filter(({ ten_LoiThuongGap }) => textMatches(ten_LoiThuongGap, search)),
    [categories.data, search],
  );
  const title = 'Lỗi vi phạm';
  // The hook call inside the header has to run on every render, so keep it out of conditions.
  const header = <SearchHeader {...props} title={title} placeHolder="Tìm kiếm .." goBack={useWayBack()} />;
  return (
    <FeatureScreen slice={NuoiPiSlice} title={title} header={header}>
      <AppFlatList
        data={found}
        renderItem={renderCategory}
        renderItemSeparator={Divider}
        keyExtractor={idOf}
        dataSource={categories}
        onRefresh={categories.reload}
      />
      {canUpdateListContributor() && (
        <FloatingButton label="Thêm lỗi vi phạm" onPress={() => navigate('CreateLoiThuongGap')} />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(12) },
});
