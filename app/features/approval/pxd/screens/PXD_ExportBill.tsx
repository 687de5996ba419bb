import { StyleSheet } from 'react-native';

import { usePersistedState } from '@/components/hooks/usePersistedState';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { completeFilter, listLoaiPXD, listTrangThai } from '../filter';
import { getListPXD_ExportBillStart } from '../requests';
import { PXDSlice } from '../slice';
import type { PXDFilter, PXDSummaryItem } from '../types';

const idOf = ({ id_PhieuXuat }: PXDSummaryItem) => id_PhieuXuat;

const renderBill = ({ item }: { item: PXDSummaryItem }) => (
  <InfoListItem
    title={item.soPhieuXuat}
    description={item.lyDoXuat}
    topRight={item.tenPheDuyet}
    topRightStyle={styles.state}
    bottomRight={formatDate(item.ngayXuat, 'DD/MM/YYYY')}
    onPress={() => navigate('PXD_ExportBillDetail', { id_PhieuXuat: item.id_PhieuXuat })}
  />
);

export default function PXD_ExportBill() {
  const { listPhieuXuat, listChiNhanh } = useAppSelector(state => state.PXD_ExportBillReducer);
  const [held, keep, ready] = usePersistedState<Partial<PXDFilter>>('PXD', {});
  const filter = completeFilter(held);
  const { trangThai, loaiPXD, chiNhanh } = filter;
  const { search, props } = useSearch('type');
  const query = { search, trangThai: trangThai.id, id_LoaiPhieuXuat: loaiPXD.id, maCN: chiNhanh.maCN };
  return (
    <PagedListScreen
      slice={PXDSlice}
      title={Strings.screens.Approval.approvalPXD_TB}
      search={{ ...props, placeHolder: 'Tìm kiếm...' }}
      query={ready ? query : undefined}
      held={listPhieuXuat}
      ask={getListPXD_ExportBillStart}
      idOf={idOf}
      renderItem={renderBill}
      filters={
        <>
          <BranchField
            items={listChiNhanh}
            value={chiNhanh}
            onChange={branch => keep({ ...filter, chiNhanh: branch })}
            onClear={() => keep({ ...filter, chiNhanh: undefined })}
          />
          <ChoiceField
            required
            label="Loại PXĐ"
            items={listLoaiPXD}
            value={loaiPXD}
            idOf={({ id }) => id}
            textOf={({ name }) => name}
            onChange={type => keep({ ...filter, loaiPXD: type })}
          />
          <SegmentedHeader
            listItem={listTrangThai}
            value={trangThai.id}
            onSelectedItem={id =>
              keep({ ...filter, trangThai: listTrangThai.find(level => level.id === id)! })
            }
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  state: {
    ...AppTexts.aside,
    backgroundColor: AppColors.goldAccent,
    borderRadius: scaleSize(8),
    color: AppColors.primary,
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(1),
  },
});
