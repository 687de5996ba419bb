/*
 * Lets the user pick a unit and then one of its rooms, and warns if the room is taken or none is
 * free. Units come from the store, filled by loadListDonViCha, and rooms are fetched for the unit
 * and the time of the entry. The component keeps no selection of its own: each choice goes out
 * through `onChange` and comes back as `unit` and `room`.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';

import { loadListDonViCha, loadListRooms } from './actions';
import { bookedText, TIME } from './form';
import type { BookingRoomItem, BookingUnitItem } from './types';

interface Props {
  /** Entry whose own booking is ignored when checking whether a room is free. */
  entryID: number | null | undefined;
  start: Day;
  end: Day;
  unit: BookingUnitItem | null | undefined;
  /** `null` if no room is booked; missing if that is unknown. */
  room: BookingRoomItem | null | undefined;
  /** Text shown if `room` is missing. */
  unknown: string;
  /**
   * Choosing a unit sends both fields, with `room` null because the held room may belong to
   * another unit. Choosing a room leaves `unit` out.
   */
  onChange: (fields: { unit?: BookingUnitItem | null; room: BookingRoomItem | null }) => void;
}

/**
 * The ID 0 is what turns this choice into `unit: null`, as next.donViID is falsy.
 */
const NONE: BookingUnitItem = { donViID: 0, tenDonVi: 'Không đặt phòng' };

/** The meeting room of an entry, chosen among those of a unit; each says whether it is free at that time. */
export function RoomFields({ entryID, start, end, unit: chosen, room, unknown, onChange }: Props) {
  const select = useRef<SelectHandle>(null);
  const units = useAppSelector(state => state.CalendarReducer.listDonViCha);
  const read = useLoad(loadListDonViCha(), { reloads: false });
  // An undefined `chosen` means that no choice has been made here, so the unit follows from the
  // booked room: donViID 3 finds unit 3 once the units are there. Null means "no room" was chosen
  // and must not fall back to it.
  const unit = chosen === undefined ? units.find(({ donViID }) => donViID === room?.donViID) : chosen;
  const [from, to] = [start, end].map(time => time.format(TIME));
  // Without a unit there is nothing to ask for, so no action is returned.
  const rooms = useFetch<BookingRoomItem[]>(
    answer => (unit ? loadListRooms(unit.donViID, entryID, from, to, answer) : undefined),
    { reloads: false },
  );
  // Until rooms have arrived, the booked room is the only row on offer.
  const offered = rooms.data ?? (room ? [room] : []);
  // Prefers the fetched row, which can tell whether the room is free; the held one serves if the
  // list lacks it.
  const present = offered.find(({ id }) => id === room?.id) ?? room;
  // Needs a list, so nothing is claimed while it loads. A room with unknown isTrong doesn't count
  // as taken, but an empty list does mean that none is free.
  const noneFree = rooms.data !== undefined && !offered.some(({ isTrong }) => isTrong !== false);
  return (
    <>
      <ChoiceField
        required
        label="Đặt phòng họp"
        items={[NONE, ...units]}
        read={read}
        chosenId={room === undefined && !unit ? undefined : (unit ?? room ?? NONE).donViID}
        placeholder={unknown}
        idOf={({ donViID }) => donViID}
        textOf={({ tenDonVi }) => tenDonVi}
        onChange={next => onChange({ unit: next.donViID ? next : null, room: null })}
      />
      {(unit || room) && (
        <SelectField
          label="Phòng"
          value={present?.tenPhongHop ?? (rooms.state === 'loading' ? 'Đang tải...' : 'Chưa chọn')}
          onPress={() => select.current?.showModal()}
        />
      )}
      {noneFree && <Text style={styles.warning}>Không có phòng họp trống</Text>}
      {!noneFree && present?.isTrong === false && (
        <Text style={styles.warning}>Phòng này đã có người đặt: {bookedText(present)}</Text>
      )}
      <SelectModal
        ref={select}
        title="Phòng họp"
        items={offered}
        read={rooms}
        renderItemText={({ tenPhongHop }) => tenPhongHop}
        renderItem={entry => <RoomRow room={entry} />}
        selectedItems={room ? [room] : []}
        checkSelected={([held], { id }) => held?.id === id}
        // A row with the id 0 is only a caption.
        onSelected={(_, next) =>
          next.id && next.id !== room?.id && onChange({ room: { ...next, donViID: unit?.donViID } })
        }
      />
    </>
  );
}

/** Without network nobody knows whether a room is free. */
const stateOf = ({ isTrong }: BookingRoomItem) => {
  // Must come before the truth test, which would report an unknown state as "Đang họp".
  if (isTrong === undefined) return 'Chưa rõ';
  return isTrong ? 'Trống' : 'Đang họp';
};

function RoomRow({ room }: { room: BookingRoomItem }) {
  // Captions have neither seats nor a state, and onSelected ignores taps on them.
  if (!room.id) return <Text style={AppTexts.note}>{room.tenPhongHop}</Text>;
  const booked = bookedText(room);
  return (
    <View>
      <Text style={AppTexts.strong}>{room.tenPhongHop}</Text>
      <Text style={AppTexts.note}>Số ghế: {room.soGhe_ToiDa}</Text>
      <Text style={AppTexts.note}>
        Trạng thái: <Text style={room.isTrong === false && styles.taken}>{stateOf(room)}</Text>
      </Text>
      {booked !== '' && <Text style={AppTexts.note}>Đã đặt: {booked}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  warning: { ...AppTexts.alarm, marginTop: -scaleSize(6) },
  taken: { color: AppColors.danger },
});
