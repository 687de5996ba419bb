import { StyleSheet, Text } from 'react-native';

import { InfoListItem } from '@/components/rows/InfoListItem';
import { StateChip } from '@/components/rows/StateChip';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { DocumentIcon, DocumentList } from '../DocumentList';
import { getListDeviceExportBill } from '../requests';
import { ExportBillStatuses, stateOf } from '../statuses';
import type { PhieuXuatThietBiItem } from '../types';

const idOf = ({ id_PhieuXuat }: PhieuXuatThietBiItem) => id_PhieuXuat;

const renderBill = ({ item }: { item: PhieuXuatThietBiItem }) => (
  <InfoListItem
    leftIcon={<DocumentIcon />}
    title={item.soPhieuXuat}
    description={phrase`${item.tenKho} -> ${item.tenChiNhanh}\n${item.soQuyetDinh}`}
    renderRight={() => (
      <>
        <StateChip {...stateOf(item)} />
        <Text style={styles.date}>{formatDate(item.ngayXuat, 'DD/MM/YYYY')}</Text>
        <Text style={styles.kind}>{item.tenLoaiPhieuXuat}</Text>
      </>
    )}
    onPress={() => navigate('DeviceExportDetail', { id_PhieuXuat: item.id_PhieuXuat })}
  />
);

export default function DeviceExportBill() {
  const { listExportBill } = useAppSelector(state => state.DeviceTransferReducer);
  return (
    <DocumentList
      title="Phiếu xuất thiết bị"
      held={listExportBill}
      ask={getListDeviceExportBill}
      idOf={idOf}
      renderItem={renderBill}
      statuses={ExportBillStatuses}
      statusKey="status_device_export"
      anyBranch={{ maCN: '00', tenCN: 'Tất cả' }}
      branchKey="chi_nhanh_phieu_xuat"
    />
  );
}

const styles = StyleSheet.create({
  date: AppTexts.caption,
  kind: {
    ...AppTexts.aside,
    backgroundColor: AppColors.goldAccent,
    borderRadius: scaleSize(8),
    color: AppColors.primary,
    marginTop: scaleSize(2),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(1),
  },
});
