import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { InfoRow } from '@/components/rows/InfoRow';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { rollName } from '../rolls/rollName';
import type { CayVaiTraiItem } from '../types';
import { deleteFabric, loadFabricsCanAdd } from './requests';
import { leftOn } from './roll';
import { SpreadingRollCard } from './SpreadingRollCard';

type Opening = Omit<App.Routes['SpreadingFabric'], 'roll' | 'entry' | 'isEndPiece'>;

interface Props {
  rolls: FetchResult<CayVaiTraiItem[]>;
  /** Route params of the lay that the rolls belong to. */
  opening: Opening;
  canUpdate: boolean;
  onScan: () => void;
}

/** Rolls of a lay, with the options to add more. */
export function LaidRolls({ rolls, opening, canUpdate, onScan }: Props) {
  const texts = Strings.screens.Spreading;
  const [adding, setAdding] = useState(false);
  const [listing, setListing] = useState(false);
  const list = useRef<SelectHandle>(null);
  const free = useFetch(listing ? loadFabricsCanAdd(opening.idThuTuTrai) : undefined);

  const remove = async ({ idTienDoCat, cayVai, cayVai_SoLot, soLaThucTe }: CayVaiTraiItem) => {
    const question = `${rollName(cayVai, cayVai_SoLot)} với ${soLaThucTe} lá sẽ bị xóa khỏi lần trải này.`;
    if (!(await dialogs.ask(texts.deleteFabric, question, ['Xóa', 'Hủy']))) return;
    dispatch(
      deleteFabric(idTienDoCat, () =>
        rolls.change(held => held.filter(other => other.idTienDoCat !== idTienDoCat)),
      ),
    );
  };
  return (
    <View style={styles.section}>
      <InfoRow
        name={`Cây vải đã trải${rolls.data ? ` (${rolls.data.length})` : ''}`}
        description={canUpdate ? '+ Thêm cây' : undefined}
        onPressDescription={() => setAdding(true)}
      />
      <LoadingOrRetry dataSource={rolls} />
      {rolls.data?.map(entry => (
        <SpreadingRollCard
          key={entry.idTienDoCat}
          item={entry}
          canUpdate={canUpdate}
          onPress={() => navigate('SpreadingFabric', { ...opening, entry, isFixed: !canUpdate })}
          onDelete={remove}
        />
      ))}
      <ChoiceSheet
        visible={adding}
        onClose={() => setAdding(false)}
        title="Thêm cây vải"
        entries={[
          { icon: 'qr-code-outline', text: 'Quét mã QR', onPress: onScan },
          {
            icon: 'list-outline',
            text: 'Chọn từ danh sách đã cấp',
            onPress: () => {
              setListing(true);
              list.current?.showModal();
            },
          },
          {
            icon: 'cut-outline',
            text: 'Đầu tấm còn lại',
            onPress: () => navigate('SpreadingFabric', { ...opening, isEndPiece: true }),
          },
        ]}
      />
      <SelectModal
        ref={list}
        title="Cây vải đã cấp"
        items={free.data}
        read={free}
        renderItemText={roll =>
          `${roll.soCayVai}, lot ${roll.lot_No}, ánh ${roll.anhMau}: còn ${formatNumber(leftOn(roll))} m`
        }
        selectedItems={[]}
        checkSelected={() => false}
        onSelected={(_, roll) => navigate('SpreadingFabric', { ...opening, roll })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: scaleSize(8) } });
