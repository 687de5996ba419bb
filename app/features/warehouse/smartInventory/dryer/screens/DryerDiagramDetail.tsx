import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { scaleSize } from '@/theme';
import { formatNumber, sumOf } from '@/utils/numbers';

import { BatchCard } from '../BatchCard';
import { MoveSheet } from '../MoveSheet';
import { remindOfFound } from '../reminder';
import { getCavityDetail, loadListDryerRooms } from '../requests';
import type { DryerLocationGroup } from '../types';

const idOf = ({ detail }: DryerLocationGroup) => detail.id_LoSay;

/** Place of a drying room with its batches, and the buttons for their next steps. */
export default function DryerDiagramDetail() {
  const { id_ViTri, tenViTri, sucChua, id_LoSay, phong } = useParams<'DryerDiagramDetail'>();
  const place = useFetch<DryerLocationGroup[]>(answer =>
    getCavityDetail(id_ViTri, groups => {
      remindOfFound(id_ViTri, groups);
      answer(groups);
    }),
  );
  const batches = place.data ?? [];
  // ID of the unfolded batch; `null` if the user has folded all, undefined for the first one.
  const [chosen, setChosen] = useState<number | null | undefined>(id_LoSay);
  const open = batches.some(batch => idOf(batch) === chosen)
    ? chosen
    : chosen !== null && batches.map(idOf)[0];
  const [movedId, setMovedId] = useState<number>();
  const moved = batches.find(batch => idOf(batch) === movedId);

  // A scanned label may belong to another room than the chosen one.
  const id_PhongSay = batches[0]?.detail.id_PhongSay || phong.id_PhongSay;
  const isOther = id_PhongSay !== phong.id_PhongSay;
  const rooms = useFetch(isOther ? loadListDryerRooms() : undefined, { reloads: false });
  const own = rooms.data?.find(other => other.id_PhongSay === id_PhongSay);
  const room = isOther && rooms.state !== 'loaded' ? undefined : (own ?? phong);

  const count = sumOf(
    batches.flatMap(({ items }) => items),
    ({ soLuongNhap }) => soLuongNhap,
  );
  return (
    <FeatureScreen title={Strings.screens.dryer.titleInput} about={tenViTri}>
      <FigureStrip
        figures={[
          { label: 'Vị trí', value: tenViTri },
          { label: 'Đang có', value: place.data && formatNumber(count) },
          { label: 'Sức chứa', value: sucChua && formatNumber(sucChua) },
        ]}
      />
      <FetchedScroll dataSource={place}>
        {() =>
          batches.length ? (
            <View style={styles.cards}>
              {batches.map(batch => (
                <BatchCard
                  key={idOf(batch)}
                  batch={batch}
                  tenViTri={tenViTri}
                  room={room}
                  open={open === idOf(batch)}
                  onTurn={() => setChosen(open === idOf(batch) ? null : idOf(batch))}
                  onMove={() => setMovedId(idOf(batch))}
                  onChanged={place.reload}
                />
              ))}
            </View>
          ) : (
            <EmptyState text="Vị trí này đang trống" />
          )
        }
      </FetchedScroll>
      {!room && <LoadingOrRetry dataSource={rooms} label={Strings.screens.dryer.room} />}
      {room && (
        <ButtonBar
          buttons={[
            {
              label: Strings.screens.dryer.addItem,
              onPress: () => navigate('DryerAddItem', { id_ViTri, tenViTri, sucChua, phong: room }),
            },
          ]}
        />
      )}
      {moved && (
        <MoveSheet
          key={idOf(moved)}
          batch={moved}
          id_ViTri={id_ViTri}
          onClose={() => setMovedId(undefined)}
          onMoved={place.reload}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ cards: { gap: scaleSize(10), padding: scaleSize(10) } });
