import { useAsk } from '@/components/hooks/useAsk';
import { gathered } from '@/components/scan/gathered';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector } from '@/store/hooks';

import { getCartonDetailWithQRCode } from '../../requests';
import type { CartonItem } from '../../types';
import { updateLocationReceivedDataSuccess } from '../slice';

const add = (carton: CartonItem) => {
  const { listCarton } = AppStore.getState().CapNhat_ViTri_Reducer;
  const next = gathered(listCarton, [carton], ({ id_Carton }) => id_Carton);
  dispatch(updateLocationReceivedDataSuccess({ listCarton: next }));
};

export default function KhoPL_CapNhat_ViTri_ScanQRCode() {
  const { listCarton } = useAppSelector(state => state.CapNhat_ViTri_Reducer);
  const ask = useAsk();
  return (
    <GatherScreen
      title="Quét QRCode carton"
      count={listCarton.length}
      onCode={code => ask(getCartonDetailWithQRCode(code, ({ result }) => add(result)))}
    />
  );
}
