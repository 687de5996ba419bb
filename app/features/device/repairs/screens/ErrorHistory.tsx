import { useMemo } from 'react';

import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { useMachine } from '../../assets/MachineHead';
import { getDeviceErrorHistory } from '../../lists';
import { MachineRow } from '../../MachineRow';
import { rowStyles } from '../../rowStyles';
import { DeviceSlice } from '../../slice';
import type { MachineName } from '../../types';
import { stageOfRequest, stateOf } from '../stages';
import type { RepairRequest } from '../types';

const rowOf = (machine: MachineName | undefined) =>
  function renderRequest({ item: { id_YeuCau, ...repair } }: { item: RepairRequest }) {
    return (
      <InfoListItem
        title={repair.tenViTri || 'Chưa có vị trí'}
        description={repair.moTaLoi}
        topRight={repair.thoiGianYeuCau && formatDate(repair.thoiGianYeuCau, 'DD/MM/YYYY')}
        state={stateOf(repair.tenTrangThai, stageOfRequest(repair.iddmTrangThai))}
        onPress={() => navigate('ErrorHistoryDetail', { id_YeuCau, machine })}
        style={rowStyles.record}
      />
    );
  };

const idOf = ({ id_YeuCau }: RepairRequest) => id_YeuCau;

/** The repairs of a machine in the first version. */
export default function ErrorHistory() {
  const { id_TaiSan } = useParams<'ErrorHistory'>();
  const machine = useMachine(id_TaiSan);
  const renderRequest = useMemo(() => rowOf(machine), [machine]);
  const { listErrorHistory } = useAppSelector(state => state.DeviceReducer);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Lịch sử báo lỗi"
      filters={machine && <MachineRow machine={machine} />}
      query={{ id_TaiSan }}
      held={listErrorHistory}
      ask={getDeviceErrorHistory}
      idOf={idOf}
      renderItem={renderRequest}
    />
  );
}
