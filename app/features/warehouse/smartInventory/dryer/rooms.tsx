import { useFetch } from '@/components/hooks/useFetch';
import { usePersistedState } from '@/components/hooks/usePersistedState';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';

import { loadListDryerRooms } from './requests';
import { type PhongSayItem, room as none } from './types';

/** Room last chosen on any screen of the drying rooms; undefined until one is chosen. */
export function useDryerRoom() {
  const [held, choose, ready] = usePersistedState('dryer_room', none);
  return { room: held.id_PhongSay > 0 ? held : undefined, choose, ready };
}

interface Props {
  value: PhongSayItem | undefined;
  onChange: (room: PhongSayItem) => void;
}

export function RoomField({ value, onChange }: Props) {
  const rooms = useFetch(loadListDryerRooms(), { reloads: false });
  return (
    <ChoiceField
      required
      label={Strings.screens.dryer.room}
      items={rooms.data}
      read={rooms}
      value={value}
      placeholder="Chọn phòng sấy"
      idOf={({ id_PhongSay }) => id_PhongSay}
      textOf={({ tenPhongSay }) => tenPhongSay}
      onChange={onChange}
    />
  );
}
