import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';

import { followRoom, getRoomDetail, getRoomDetailLoSay } from '../requests';
import { RoomPlan } from '../RoomPlan';
import { RoomField, useDryerRoom } from '../rooms';
import { placeName, type View } from '../shelves';
import type { BatchCell, Cell } from '../types';

const FOLLOWS_EVERY = 2 * 60_000;

/** Plan of a drying room, which shows either the state of the batches or the free space. */
export default function DryerDiagram() {
  const { room, choose, ready } = useDryerRoom();
  const [view, setView] = useState<View>('batches');
  // Loads both views at once, so that the user can switch between them without waiting.
  const read = {
    batches: useFetch(room && getRoomDetail(room.id_PhongSay)),
    places: useFetch(room && getRoomDetailLoSay(room.id_PhongSay)),
  };
  const isFocused = useIsFocused();
  const follow = useEffectEvent(() => {
    if (!room) return;
    const show = (now: { batches: BatchCell[]; places: Cell[] }) => {
      read.batches.renew(now.batches);
      read.places.renew(now.places);
    };
    dispatch(followRoom(room.id_PhongSay, show));
  });
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => follow(), FOLLOWS_EVERY);
    return () => clearInterval(timer);
  }, [isFocused]);
  const open = (cell: Cell) => {
    const { id_ViTri, sucChua } = cell;
    if (room) navigate('DryerDiagramDetail', { id_ViTri, tenViTri: placeName(cell), sucChua, phong: room });
  };
  return (
    <FeatureScreen
      title={Strings.screens.dryer.title}
      right={
        <HeaderMenu
          entries={[
            { text: 'Xem theo vị trí', onPress: () => setView('places') },
            { text: 'Xem theo lô sấy', onPress: () => setView('batches') },
          ]}
        />
      }
    >
      <RoomField value={room} onChange={choose} />
      <RoomPlan
        cells={read[view].data}
        view={view}
        onPress={open}
        onRefresh={() => {
          read.batches.reload();
          read.places.reload();
        }}
        dataSource={read[view]}
        toChoose={ready && 'Chọn phòng sấy để xem sơ đồ'}
      />
    </FeatureScreen>
  );
}
