import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { MachineHead } from '../../assets/MachineHead';
import { getDeviceMantainHistory } from '../../lists';
import { rowStyles } from '../../rowStyles';
import { DeviceSlice } from '../../slice';
import type { PlannedLine } from '../types';

const renderLine = ({ item: { id_LichBaoDuong_ChiTiet, ...line } }: { item: PlannedLine }) => (
  <InfoListItem
    title={formatDate(line.ngayKeHoach, 'DD/MM/YYYY')}
    description={line.noiDung_BaoDuong || 'Chờ bảo dưỡng'}
    topRight={line.nguoi_ThucHien}
    bottomRight={line.thoiGianHoanThanh === undefined ? '' : formatDate(line.thoiGianHoanThanh, 'DD/MM/YYYY')}
    onPress={() => navigate('MantainHistoryDetail', { id_LichBaoDuong_ChiTiet })}
    style={rowStyles.record}
  />
);

const idOf = ({ id_LichBaoDuong_ChiTiet }: PlannedLine) => id_LichBaoDuong_ChiTiet;

/** The maintenances of a machine in the first version. */
export default function MantainHistory() {
  const { id_TaiSan } = useParams<'MantainHistory'>();
  const { listMantainHistory } = useAppSelector(state => state.DeviceReducer);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Thực hiện bảo dưỡng"
      filters={<MachineHead id_TaiSan={id_TaiSan} />}
      query={{ id_TaiSan }}
      held={listMantainHistory}
      ask={getDeviceMantainHistory}
      idOf={idOf}
      renderItem={renderLine}
    />
  );
}
