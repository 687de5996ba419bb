/*
 * Shows the scanning screen over the rolls held in the store and adds each roll found to them. The
 * list outlives this screen, and its button moves on to the location screen.
 */
import { gathered } from '@/components/scan/gathered';
import { navigate } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector } from '@/store/hooks';

import { RollScan } from '../RollScan';
import { idOfRoll } from '../rules';
import { updateCottonDiagramState } from '../slice';
import type { CottonRoll } from '../types';

const add = (roll: CottonRoll) => {
  // Read at the time of the call: a lookup may end after other changes to the list.
  const { rolls } = AppStore.getState().CottonDiagramReducer;
  dispatch(updateCottonDiagramState({ rolls: gathered(rolls, [roll], idOfRoll) }));
};

/** Gathers the rolls that are to be put into a bin. */
export default function ScanQRCodeContainer() {
  const { rolls } = useAppSelector(state => state.CottonDiagramReducer);
  return (
    <RollScan
      rolls={rolls}
      onFound={add}
      button={{ label: 'Dừng quét ', onPress: () => navigate('CottonLocationContainer') }}
    />
  );
}
