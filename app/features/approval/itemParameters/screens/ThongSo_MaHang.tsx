import { StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { monthsFrom } from '../monthsFrom';
import { getListThongSoMaHang } from '../requests';
import { ItemParametersSlice } from '../slice';
import type { ThongSoMaHangItem } from '../types';

const idOf = ({ maHang }: ThongSoMaHangItem) => maHang;

const Mark = ({ label, set }: { label: string; set: boolean }) => (
  <View style={styles.mark} role="img" aria-label={`${label}: ${set ? 'có' : 'không'}`}>
    <Icon
      name={set ? 'checkbox-outline' : 'square-outline'}
      size={14}
      color={set ? AppColors.deepAccent : AppColors.deepGrey}
    />
    <Text style={styles.markName}>{label}</Text>
  </View>
);

const renderItem = ({ item }: { item: ThongSoMaHangItem }) => (
  <InfoListItem
    leftIcon={<Icon name="shirt" size={25} color={AppColors.deepAccent} />}
    title={item.maHang}
    renderDescription={() => (
      <View style={styles.marks}>
        <View>
          <Mark label="Đổi vật tư" set={item.thayDoi_VatTu} />
          <Mark label="Đổi giá FOB" set={item.thayDoi_GiaFOB} />
        </View>
        <View>
          <Mark label="Đổi giá CM" set={item.thayDoi_GiaCM} />
          <Mark label="Huỷ phê duyệt 2" set={item.huy_PheDuyet2} />
        </View>
      </View>
    )}
    topRight={formatNumberWithoutDecimal(item.tongSoLuong)}
    topRightStyle={commonStyles.amount}
    bottomRight={formatDate(item.ngayXuatHang, 'DD/MM/YYYY')}
    onPress={() => navigate('ThongSoDetail', { maHang: item.maHang })}
  />
);

export default function ThongSo_MaHang() {
  const { listMaHang } = useAppSelector(state => state.ThongSo_MaHang_Reducer);
  const [{ from, to }, setPeriod] = useTodayDefaults(() => ({
    from: monthsFrom(dayjs(), -1),
    to: monthsFrom(dayjs(), 12),
  }));
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={ItemParametersSlice}
      title="Thông số mã hàng"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={{ tuNgay: from.format('YYYY-MM-DD'), denNgay: to.format('YYYY-MM-DD'), search }}
      held={listMaHang}
      ask={getListThongSoMaHang}
      idOf={idOf}
      renderItem={renderItem}
      filters={
        <View style={commonStyles.row}>
          <PeriodField
            required
            kind="day"
            label="Từ ngày"
            value={from}
            max={to}
            onChange={chosen => setPeriod({ from: chosen, to })}
            stacked
            style={commonStyles.flex}
          />
          <PeriodField
            required
            kind="day"
            label="Đến ngày"
            value={to}
            min={from}
            onChange={chosen => setPeriod({ from, to: chosen })}
            stacked
            style={commonStyles.flex}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  marks: { columnGap: scaleSize(12), flexDirection: 'row', flexWrap: 'wrap', marginTop: scaleSize(2) },
  mark: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
  markName: AppTexts.aside,
});
