import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { RollScan } from '../RollScan';
import { addRoll, dropRolls } from '../scanned';

/** Scans the rolls that will be put into a bin. */
export default function ScanQRCodeContainer() {
  const { rolls } = useAppSelector(state => state.CottonDiagramReducer);
  return (
    <RollScan
      rolls={rolls}
      onFound={addRoll}
      onTakeOut={({ id }) => dropRolls([id])}
      button={{ label: 'Dừng quét ', onPress: () => navigate('CottonLocationContainer') }}
    />
  );
}
