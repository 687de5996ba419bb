import { useAsk } from '@/components/hooks/useAsk';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { useAppSelector } from '@/store/hooks';

import { texts } from '../../texts';
import { getPackinglistItemDetailWitdhQRCode } from '../actions';
import { countOf } from '../rules';
import { UpdateLocationSlice } from '../slice';

/** Gathers the rolls that are to be put on a location. */
export default function UpdateLocationScanQRCode() {
  const count = useAppSelector(state => countOf(state.UpdateLocationReducer));
  const ask = useAsk();
  return (
    <GatherScreen
      slice={UpdateLocationSlice}
      title={texts.scanClothRoll}
      count={count}
      onCode={qr_Code => ask(getPackinglistItemDetailWitdhQRCode({ qr_Code }))}
    />
  );
}
