import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { MachineHead } from '../../assets/MachineHead';
import { getDeviceErrorHistory } from '../../lists';
import { rowStyles } from '../../rowStyles';
import { DeviceSlice } from '../../slice';
import { stageOfRequest, stateOf } from '../stages';
import type { RepairRequest } from '../types';

const renderRequest = ({ item: { id_YeuCau, ...repair } }: { item: RepairRequest }) => (
  <InfoListItem
    title={repair.tenViTri || 'Chưa có vị trí'}
    description={repair.moTaLoi}
    topRight={repair.thoiGianYeuCau && formatDate(repair.thoiGianYeuCau, 'DD/MM/YYYY')}
    state={stateOf(repair.tenTrangThai, stageOfRequest(repair.iddmTrangThai))}
    onPress={() => navigate('ErrorHistoryDetail', { id_YeuCau })}
    style={rowStyles.record}
  />
);

const idOf = ({ id_YeuCau }: RepairRequest) => id_YeuCau;

/** The repairs of a machine in the first version. */
export default function ErrorHistory() {
  const { id_TaiSan } = useParams<'ErrorHistory'>();
  const { listErrorHistory } = useAppSelector(state => state.DeviceReducer);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Lịch sử báo lỗi"
      filters={<MachineHead id_TaiSan={id_TaiSan} />}
      query={{ id_TaiSan }}
      held={listErrorHistory}
      ask={getDeviceErrorHistory}
      idOf={idOf}
      renderItem={renderRequest}
    />
  );
}
