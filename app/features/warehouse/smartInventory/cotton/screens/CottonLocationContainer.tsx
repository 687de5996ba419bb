/*
 * Assigns a bin to a batch of scanned rolls. The rolls live in the store, because another screen
 * scans them; this one shows them, lets single ones be taken out and sends their IDs with the
 * chosen bin. After a successful save the sent rolls leave the list and the bin's screen opens.
 * Saving is blocked while a request runs, while the list is empty and while it holds an issued
 * roll.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useMarkUnsaved } from '@/components/unsaved/unsavedTracker';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { addViTriCayBong, getListViTri } from '../requests';
import { RollCard } from '../RollCard';
import { RollsHeading } from '../RollsHeading';
import { idOfRoll, isIssued, ISSUED, nameOf } from '../rules';
import { changeRolls, dropAllRolls, dropRolls } from '../scanned';
import { CottonDiagramSlice } from '../slice';
import type { CottonBin, CottonRoll, ScannedRoll } from '../types';
import { useRollsNow } from '../useRollsNow';

const keyOf = (roll: CottonRoll) => String(idOfRoll(roll));

/**
 * An issued roll stays visible with its fault until the user takes it out, as it is what keeps the
 * save button disabled.
 */
const renderRoll = ({ item: roll }: { item: ScannedRoll }) => (
  <RollCard
    roll={roll}
    fault={isIssued(roll) && ISSUED}
    action={<TakeOutButton name={nameOf(roll)} onPress={() => dropRolls([roll.id])} />}
  />
);

/**
 * Puts the scanned rolls into a bin. Those that are left are dropped when the screen closes, so that they don't
 * get into the next bin.
 */
export default function CottonLocationContainer() {
  const navigation = useNavigation();
  const { rolls } = useAppSelector(state => state.CottonDiagramReducer);
  const { requesting } = useSliceStatus(CottonDiagramSlice);
  const bins = useFetch(getListViTri(), { reloads: false });
  const [bin, setBin] = useState<CottonBin>();
  // Scanned rolls exist only in the store until they are saved, so a list that isn't empty counts
  // as unsaved work.
  useMarkUnsaved(rolls.length > 0);
  // The effect itself does nothing but return `dropAllRolls` as its cleanup. With no dependencies,
  // that runs on unmount and not between renders.
  useEffect(() => dropAllRolls, []);
  // The test for undefined matters: without a bin, a roll that has no `id_ViTri` would otherwise
  // compare undefined with undefined and count as done.
  useRollsNow(rolls, {
    isDone: ({ id_ViTri }) => bin !== undefined && bin.id_ViTriKho === id_ViTri,
    done: 'đã ở vị trí này',
    change: changeRolls,
  });

  // The missing bin is reported here, since the button's `disabled` doesn't cover it.
  const save = () => {
    if (!bin) return void dialogs.tell('', 'Vui lòng chọn vị trí', 'warning');
    const { id_ViTriKho } = bin;
    // Fixed at the press, like the bin's ID above. If 4 and 9 are sent and 12 is scanned
    // meanwhile, success removes 4 and 9 and leaves 12 in the list.
    const ids = rolls.map(idOfRoll);
    const onSuccess = async () => {
      // Done before the dialog is awaited, so that stored rolls don't stay in the list while the
      // message is open.
      dropRolls(ids);
      await dialogs.tell('SUCCESS', 'Cập nhật vị trí thành công!', 'success');
      // The user may have gone elsewhere by the time the dialog is closed, and must not be pulled
      // to the bin then.
      if (navigation.isFocused()) navigate('CottonDiagramDetailContainer', { id_ViTriKho });
    };
    dispatch(addViTriCayBong({ id_ViTriKho, rolls: ids }, () => void onSuccess()));
  };
  return (
    <FeatureScreen slice={CottonDiagramSlice} title={Strings.screens.cotton.location}>
      <ChoiceField
        required
        label={Strings.screens.smartInventory.kho}
        title="Danh sách vị trí kho"
        items={bins.data}
        read={bins}
        value={bin}
        idOf={({ id_ViTriKho }) => id_ViTriKho}
        textOf={({ ten_ViTriKho }) => ten_ViTriKho}
        onChange={setBin}
        placeholder="Chọn vị trí"
      />
      <AppFlatList
        data={rolls}
        renderItem={renderRoll}
        keyExtractor={keyOf}
        listHeader={<RollsHeading count={rolls.length} />}
        emptyText=""
      />
      <ButtonBar
        buttons={[
          { label: 'Quét QR', role: 'other', onPress: () => navigate('ScanQRCodeContainer') },
          {
            label: 'Lưu',
            disabled: requesting || !rolls.length || rolls.some(isIssued),
            waits: true,
            onPress: save,
          },
        ]}
      />
    </FeatureScreen>
  );
}
