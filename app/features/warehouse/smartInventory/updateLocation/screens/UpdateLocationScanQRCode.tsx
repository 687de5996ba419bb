import { useState } from 'react';

import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { AppStore } from '@/store/AppStore';
import { useAppSelector } from '@/store/hooks';

import { texts } from '../../texts';
import { getPackinglistItemDetailWitdhQRCode } from '../actions';
import { countOf, whatCame } from '../rules';
import { UpdateLocationSlice } from '../slice';

const heldNow = () => AppStore.getState().UpdateLocationReducer;

/** Scans the rolls that will be put on a location. */
export default function UpdateLocationScanQRCode() {
  const count = useAppSelector(state => countOf(state.UpdateLocationReducer));
  const [last, setLast] = useState<string>();
  const gather = async (qr_Code: string, ask: LoadOnDemand) => {
    const before = heldNow();
    const isRead = await ask(getPackinglistItemDetailWitdhQRCode({ qr_Code }));
    setLast(isRead ? whatCame(before, heldNow()) : undefined);
    return isRead;
  };
  return (
    <GatherScreen
      slice={UpdateLocationSlice}
      title={texts.scanClothRoll}
      count={count}
      last={last}
      onCode={gather}
    />
  );
}
