import { StyleSheet, Text } from 'react-native';

import { usePersistedState } from '@/components/hooks/usePersistedState';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getListPhieuXuatRaCong } from '../requests';
import { GatePassSlice } from '../slice';
import { PhieuRaCong_TrangThai, type PhieuRaCongItem } from '../types';

const idOf = (pass: PhieuRaCongItem) => pass.id_PhieuXuat_RaCong;

const renderPass = ({ item }: { item: PhieuRaCongItem }) => (
  <InfoListItem
    leftIcon={<Icon name="receipt-outline" size={28} color={AppColors.orange} />}
    title={item.so_PhieuXuatChiTiet}
    renderDescription={() => (
      <Text style={styles.details}>
        <Icon name="location-outline" size={scaleSize(12)} /> {item.tenChiNhanh}
        {'\n'}
        <Icon name="person-outline" size={scaleSize(12)} /> {item.tenNguoiLap}
      </Text>
    )}
    topRight={formatNumber(item.soLuong_Xuat)}
    topRightStyle={commonStyles.amount}
    bottomRight={phrase`${item.trangThai}\n${formatDate(item.ngayLap, 'DD/MM/YYYY')}`}
    bottomRightStyle={styles.right}
    onPress={() => navigate('PhieuRaCong_Detail', { id_PhieuXuat_RaCong: idOf(item) })}
  />
);

export default function Cat_PhieuRaCong() {
  const { listPhieuXuat, listChiNhanh } = useAppSelector(state => state.Cat_RaCong_Reducer);
  const [branch, setBranch, branchRead] = usePersistedState('chi_nhanh_phieu_xuat_ra_cong', {
    maCN: '00',
    tenCN: 'Tất cả',
  });
  const [status, setStatus, statusRead] = usePersistedState(
    'status_phieu_xuat_ra_cong',
    PhieuRaCong_TrangThai[0],
  );
  const { search, props } = useSearch('submit');
  const query = { maCN: branch.maCN, trangThai: status.id, search };
  return (
    <PagedListScreen
      slice={GatePassSlice}
      title="Phiếu xuất ra cổng"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={branchRead && statusRead ? query : undefined}
      held={listPhieuXuat}
      ask={getListPhieuXuatRaCong}
      idOf={idOf}
      renderItem={renderPass}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <ChoiceField
            required
            label="Trạng thái"
            items={PhieuRaCong_TrangThai}
            value={status}
            idOf={({ id }) => id}
            textOf={({ name }) => name}
            onChange={setStatus}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  details: {
    ...AppTexts.aside,
    lineHeight: scaleSize(18),
  },
  right: { lineHeight: scaleSize(18) },
});
