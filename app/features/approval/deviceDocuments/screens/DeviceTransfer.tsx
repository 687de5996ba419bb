import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { phrase } from '@/utils/phrase';

import { DocumentIcon, DocumentList } from '../DocumentList';
import { getListDeviceTransfer } from '../requests';
import { stateOf, TransferStatuses } from '../statuses';
import type { DieuChuyenThietBiItem } from '../types';

const idOf = ({ id_QuyetDinh }: DieuChuyenThietBiItem) => id_QuyetDinh;

const renderTransfer = ({ item }: { item: DieuChuyenThietBiItem }) => (
  <InfoListItem
    leftIcon={<DocumentIcon />}
    title={item.soQuyetDinh}
    description={phrase`${item.tenChiNhanhGui} -> ${item.tenChiNhanhNhan}\n${item.tieuDe}`}
    topRight={item.tenLoaiDieuChuyen}
    state={stateOf(item)}
    onPress={() => navigate('DeviceTransferDetail', { id_QuyetDinh: item.id_QuyetDinh })}
  />
);

export default function DeviceTransfer() {
  const { listTransfer } = useAppSelector(state => state.DeviceTransferReducer);
  return (
    <DocumentList
      title="Điều chuyển thiết bị"
      held={listTransfer}
      ask={getListDeviceTransfer}
      idOf={idOf}
      renderItem={renderTransfer}
      statuses={TransferStatuses}
      statusKey="status_device_transfer"
      anyBranch={{ maCN: '0', tenCN: 'Chọn chi nhánh' }}
      branchKey="chiNhanh"
    />
  );
}
