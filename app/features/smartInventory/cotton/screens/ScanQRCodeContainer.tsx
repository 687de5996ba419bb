import { ButtonBar } from '@/components/buttons/ButtonBar';
import { gathered } from '@/components/scan/gathered';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector } from '@/store/hooks';

import { codeOf } from '../rules';
import { CottonDiagramSlice, updateCottonDiagramState } from '../slice';
import type { CottonRoll } from '../types';
import { useRollScan } from '../useRollScan';

const add = (roll: CottonRoll) => {
  const { rolls } = AppStore.getState().CottonDiagramReducer;
  dispatch(updateCottonDiagramState({ rolls: gathered(rolls, [roll], ({ id }) => id) }));
};

/** Gathers the rolls that are to be put into a bin. */
export default function ScanQRCodeContainer() {
  const { rolls } = useAppSelector(state => state.CottonDiagramReducer);
  const scan = useRollScan();
  return (
    <GatherScreen
      slice={CottonDiagramSlice}
      title="Quét QRCode"
      count={rolls.length}
      unit="cây"
      isHeld={code => rolls.some(roll => codeOf(roll) === code)}
      onCode={code => scan(code, add)}
    >
      <ButtonBar buttons={[{ label: 'Dừng quét ', onPress: () => navigate('CottonLocationContainer') }]} />
    </GatherScreen>
  );
}
