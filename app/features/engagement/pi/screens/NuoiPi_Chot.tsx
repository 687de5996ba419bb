/*
 * Lists the closings page by page, with a search and the totals of each. The rows come from
 * `listChot` in the store, and `getListChotNuoiPi` is the request that the paged list asks with. A
 * press opens the contributions of that closing, passing its title along so that the next screen
 * can show it at once.
 */
import { StyleSheet, Text } from 'react-native';

import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { AmountTexts } from '../AmountTexts';
import { getListChotNuoiPi } from '../requests';
import { NuoiPiSlice } from '../slice';
import { type ChotNuoiPiItem, PENDING } from '../types';

const renderClosing = ({ item }: { item: ChotNuoiPiItem }) => {
  const { id_Chot, tenChot, hoTen_NguoiChot, ngay_Chot } = item;
  // The pending closing isn't a finished one, so it gets a grey outlined shield and no date. ID 0
  // is pending; an ID of 7, say, gets the check mark and its day.
  const isPending = id_Chot === PENDING;
  return (
    <InfoListItem
      leftIcon={
        <Icon
          name={isPending ? 'shield-outline' : 'shield-checkmark'}
          color={isPending ? AppColors.grey : AppColors.deepAccent}
          size={scaleSize(30)}
        />
      }
      title={tenChot}
      description={hoTen_NguoiChot}
      renderRight={() => (
        <>
          <AmountTexts thu={item.tong_SoTien_Thu} chi={item.tong_SoTien_Chi} />
          {!isPending && <Text style={AppTexts.caption}>{formatDate(ngay_Chot, 'DD/MM/YYYY')}</Text>}
        </>
      )}
      onPress={() => navigate('NuoiPi_ChotDetail', { id_Chot, tenChot })}
      style={styles.row}
    />
  );
};
const idOf = ({ id_Chot }: ChotNuoiPiItem) => id_Chot;

/** The closings of the fund, with the pending one first. */
export default function NuoiPi_Chot() {
  const { listChot } = useAppSelector(state => state.NuoiPi_Reducer);
  // The search text is part of `query`, so the server does the filtering, not this screen.
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={NuoiPiSlice}
      title="Báo cáo theo Pi"
      search={{ ...props, placeHolder: 'Tìm kiếm ..' }}
      query={{ search }}
      held={listChot}
      ask={getListChotNuoiPi}
      idOf={idOf}
      renderItem={renderClosing}
    />
  );
}

const styles = StyleSheet.create({ row: { minHeight: AppMetrics.thumb } });
