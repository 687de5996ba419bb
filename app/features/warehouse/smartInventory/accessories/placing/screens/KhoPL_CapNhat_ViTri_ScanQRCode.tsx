import { useState } from 'react';

import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { gathered } from '@/components/scan/gathered';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { getCartonDetailWithQRCode } from '../../requests';
import type { CartonItem } from '../../types';
import { updateLocationReceivedDataSuccess } from '../slice';

/** Adds the carton to the list and returns the message to show. */
function add(carton: CartonItem) {
  const { listCarton } = AppStore.getState().CapNhat_ViTri_Reducer;
  const next = gathered(listCarton, [carton], ({ id_Carton }) => id_Carton);
  dispatch(updateLocationReceivedDataSuccess({ listCarton: next }));
  const name = `thùng ${carton.qrCode ?? carton.id_Carton}`;
  return next.length > listCarton.length ? `Đã thêm ${name}` : `Đã có ${name} trong danh sách`;
}

export default function KhoPL_CapNhat_ViTri_ScanQRCode() {
  const { listCarton } = useAppSelector(state => state.CapNhat_ViTri_Reducer);
  const [last, setLast] = useState<string>();
  const gather = async (code: string, ask: LoadOnDemand) => {
    let came: string | undefined;
    const isRead = await ask(getCartonDetailWithQRCode(code, ({ result }) => (came = add(result))));
    setLast(came);
    return isRead;
  };
  return <GatherScreen title="Quét QRCode carton" count={listCarton.length} last={last} onCode={gather} />;
}
