import { useMemo, useState } from 'react';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { getListRepairHistory } from '../lists';
import { rowStyles } from '../rowStyles';
import { DeviceSlice } from '../slice';
import type { MachineName } from '../types';
import { stageOfRepair, stateOf } from './stages';
import type { Repair } from './types';

const states = [
  { id: 1, name: 'Đang sửa chữa' },
  { id: 3, name: 'Hoàn thành' },
];

const rowOf = (machine: MachineName | undefined) =>
  function renderRepair({ item: repair }: { item: Repair }) {
    const { id_SuaChua, maChiNhanh, trangThai } = repair;
    const time = repair.thoiGianKetThuc ?? repair.thoiGianBatDau ?? repair.thoiGianYeuCau;
    return (
      <InfoListItem
        title={repair.tenViTri || 'Chưa có vị trí'}
        description={repair.loiThuongGap}
        topRight={time && formatDate(time, 'HH:mm DD/MM/YYYY')}
        state={stateOf(repair.ten_TrangThai, stageOfRepair(trangThai))}
        onPress={() => navigate('RepairDetail', { id_SuaChua, maChiNhanh, machine })}
        style={rowStyles.record}
      />
    );
  };

const idOf = ({ id_SuaChua }: Repair) => String(id_SuaChua);

interface Props {
  id_TaiSan: number;
  /** Undefined until the machine is loaded. */
  machine: MachineName | undefined;
}

/** The repairs of a machine in the second version. */
export function RepairsPage({ id_TaiSan, machine }: Props) {
  const [trangThai, setState] = useState(1);
  const { requesting } = useSliceStatus(DeviceSlice);
  const held = useAppSelector(state => state.DeviceReducer.repairHistory);
  const list = usePagedList({ ...held, requesting }, getListRepairHistory, { id_TaiSan, trangThai });
  const renderRepair = useMemo(() => rowOf(machine), [machine]);
  return (
    <>
      <SegmentedHeader listItem={states} value={trangThai} onSelectedItem={setState} />
      <AppFlatList {...list} renderItem={renderRepair} keyExtractor={idOf} renderItemSeparator={Divider} />
    </>
  );
}
