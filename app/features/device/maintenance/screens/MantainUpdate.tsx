/*
 * Shows the noted maintenance days of a machine, each with a way to delete it, and a button that
 * leads to the screen for adding one. The days are fetched straight into the list, without a
 * reducer field being read here. Deleting asks first, then shows the server's answer and reloads
 * what is on screen.
 */
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { MachineHead } from '../../assets/MachineHead';
import { rowStyles } from '../../rowStyles';
import { DeviceSlice } from '../../slice';
import { deleteDeviceMantainUpdate, getDeviceMantainUpdate } from '../requests';
import type { NotedDate } from '../types';

/**
 * Stands outside the component and so can't reach its `dates`; that is why it refreshes through
 * the global `reloadShown`.
 */
async function remove(noted: NotedDate) {
  if (!(await dialogs.ask('Cảnh báo', 'Bạn muốn xóa dữ liệu bảo dưỡng', ['Xoá', 'Hủy bỏ']))) return;
  // The message is awaited, so the list doesn't reload until the user has been told the result.
  const tellAndReload = async (answer: ServerMessage) => {
    await showServerMessage(answer);
    reloadShown();
  };
  // Sends the entry itself, as `NotedDate` has no id: the noted time is what tells one day from
  // another.
  dispatch(deleteDeviceMantainUpdate(noted, tellAndReload));
}

const renderDate = ({ item: noted }: { item: NotedDate }) => {
  // The formatted day is for the title and the delete label only; the request gets `noted` with
  // its time as received.
  const day = formatDate(noted.thoiGian, 'DD/MM/YYYY');
  return (
    <InfoListItem
      leftIcon={<Icon name="calendar" size={scaleSize(24)} color={AppColors.secondary2} />}
      title={day}
      remove={{ label: `Xóa ${day}`, onPress: () => void remove(noted) }}
      style={rowStyles.record}
    />
  );
};

/** The days on which somebody noted a maintenance of the machine. */
export default function MantainUpdate() {
  const { id_TaiSan } = useParams<'MantainUpdate'>();
  const dates = useFetch(getDeviceMantainUpdate(id_TaiSan));
  return (
    <FeatureScreen slice={DeviceSlice} title="Bảo dưỡng gần đây">
      <MachineHead id_TaiSan={id_TaiSan} />
      <AppFlatList data={dates.data?.result} renderItem={renderDate} dataSource={dates} />
      <FloatingButton
        label="Thêm bảo dưỡng gần đây"
        onPress={() => navigate('MantainUpdateCreate', { id_TaiSan })}
      />
    </FeatureScreen>
  );
}
