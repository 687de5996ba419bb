/*
 * Serves two purposes by its route params: with `data` it shows that past update, without it the
 * view for updating a card.
 */
import { useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';

import { CccdUpdateView } from '../CccdUpdateView';
import { PastUpdate } from '../PastUpdate';
import { UpdateCCCDSlice } from '../slice';

export default function UpdateCCCD_ScanQR() {
  const { data } = useParams<'UpdateCCCD_ScanQR'>() ?? {};
  // Counts presses of "Quét lại". A count, unlike a flag, gives the view a changed prop on each
  // press.
  const [scans, setScans] = useState(0);
  return (
    <FeatureScreen
      slice={UpdateCCCDSlice}
      title="Cập nhật CCCD"
      right={
        !data && (
          <ButtonAction iconName="qr-code" label="Quét lại" onPress={() => setScans(count => count + 1)} />
        )
      }
    >
      {data ? <PastUpdate update={data} /> : <CccdUpdateView scans={scans} />}
    </FeatureScreen>
  );
}
