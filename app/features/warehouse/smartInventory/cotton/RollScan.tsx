/*
 * Looks up scanned codes and lists the rolls found, with a button to go on. The list belongs to
 * the parent: `onFound` and `onTakeOut` report what to add or remove, and `rolls` brings the
 * result back. `GatherScreen` gets `isHeld` to compare a code with the rolls listed, and `lookUp`
 * to ask for the roll.
 */
import { StyleSheet } from 'react-native';

import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { dialogs } from '@/notices/dialogs';
import { AppTexts, heightShare, scaleSize } from '@/theme';

import { scanQRCode } from './requests';
import { codeOf, idOfRoll, isIssued, ISSUED, nameOf } from './rules';
import { CottonDiagramSlice } from './slice';
import type { CottonRoll, ScannedRoll } from './types';

interface Props {
  rolls: ScannedRoll[];
  /** Loads the data that a roll is checked against. If that fails, the roll isn't looked up. */
  prepare?: () => Promise<boolean>;
  onFound: (roll: ScannedRoll) => void;
  onTakeOut: (roll: CottonRoll) => void;
  /** Button that continues with the scanned rolls. */
  button: BarButton;
}

/**
 * The ID must be unique in the list, so the parent must not add a roll twice.
 */
const keyOf = (roll: CottonRoll) => String(idOfRoll(roll));

/** Scans the labels of rolls into a list, from which wrong ones can be removed. */
export function RollScan({ rolls, prepare, onFound, onTakeOut, button }: Props) {
  const lookUp = async (code: string, ask: LoadOnDemand) => {
    // This has to finish first, as `onFound` passes a roll on at once, when the data to check it
    // against must be there.
    if (prepare && !(await prepare())) return false;
    return ask(
      scanQRCode(code, ({ result }) => {
        if (result) onFound(result);
        else void dialogs.tell('Thông báo', 'Không tìm thấy cây bông có mã này', 'warning');
      }),
    );
  };
  // `reverse` works in place, hence the copy; otherwise the parent's array would be turned round
  // at each render. Issued rolls are listed too, with `ISSUED` in place of type and quantity.
  return (
    <GatherScreen
      slice={CottonDiagramSlice}
      title="Quét QRCode"
      count={rolls.length}
      unit="cây"
      isHeld={code => rolls.some(roll => codeOf(roll) === code)}
      onCode={lookUp}
    >
      {rolls.length > 0 && (
        <AppFlatList
          // Newest roll first, so that it is visible.
          data={[...rolls].reverse()}
          keyExtractor={keyOf}
          renderItem={({ item: roll }) => (
            <InfoListItem
              title={nameOf(roll)}
              description={isIssued(roll) ? ISSUED : `${roll.tenLoaiVatTu} · Số lượng: ${roll.soLuong}`}
              descriptionStyle={isIssued(roll) && AppTexts.alarm}
              renderRight={() => <TakeOutButton name={nameOf(roll)} onPress={() => onTakeOut(roll)} />}
              style={styles.row}
            />
          )}
          flatListProps={{ style: styles.list }}
        />
      )}
      <ButtonBar buttons={[button]} />
    </GatherScreen>
  );
}

/**
 * The list is as high as its rows up to `maxHeight` and scrolls beyond, which leaves room for the
 * buttons.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: heightShare(30) },
  row: { paddingHorizontal: scaleSize(12) },
});
