/*
 * Lists the first-version maintenances of one machine and opens the detail screen for the one
 * pressed. The machine's id from the route drives both the list query and `useMachine`, whose
 * result heads the list and is passed on to the detail screen. `PagedListScreen` does the loading,
 * while the rows themselves are read from the device state.
 */
import { useMemo } from 'react';

import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { useMachine } from '../../assets/MachineHead';
import { getDeviceMantainHistory } from '../../lists';
import { MachineRow } from '../../MachineRow';
import { rowStyles } from '../../rowStyles';
import { DeviceSlice } from '../../slice';
import type { MachineName } from '../../types';
import type { PlannedLine } from '../types';

/**
 * Binds the machine to the row renderer, as a list row receives only its own item.
 */
const rowOf = (machine: MachineName | undefined) =>
  function renderLine({ item: { id_LichBaoDuong_ChiTiet, ...line } }: { item: PlannedLine }) {
    // `||` rather than `??`, because work not yet done is an empty string, which must also fall
    // back to 'Chờ bảo dưỡng'. The corner stays blank until there is a completion time.
    return (
      <InfoListItem
        title={formatDate(line.ngayKeHoach, 'DD/MM/YYYY')}
        description={line.noiDung_BaoDuong || 'Chờ bảo dưỡng'}
        topRight={line.nguoi_ThucHien}
        bottomRight={
          line.thoiGianHoanThanh === undefined ? '' : formatDate(line.thoiGianHoanThanh, 'DD/MM/YYYY')
        }
        onPress={() => navigate('MantainHistoryDetail', { id_LichBaoDuong_ChiTiet, machine })}
        style={rowStyles.record}
      />
    );
  };

const idOf = ({ id_LichBaoDuong_ChiTiet }: PlannedLine) => id_LichBaoDuong_ChiTiet;

/** The maintenances of a machine in the first version. */
export default function MantainHistory() {
  const { id_TaiSan } = useParams<'MantainHistory'>();
  const machine = useMachine(id_TaiSan);
  // Keeps the same render function until the machine changes, so other renders don't hand the list
  // a new one.
  const renderLine = useMemo(() => rowOf(machine), [machine]);
  const { listMantainHistory } = useAppSelector(state => state.DeviceReducer);
  return (
    <PagedListScreen
      slice={DeviceSlice}
      title="Thực hiện bảo dưỡng"
      filters={machine && <MachineRow machine={machine} />}
      query={{ id_TaiSan }}
      held={listMantainHistory}
      ask={getDeviceMantainHistory}
      idOf={idOf}
      renderItem={renderLine}
    />
  );
}
