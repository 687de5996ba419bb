import { useState } from 'react';

import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { AssetScan } from '../AssetScan';
import { ReceivingSlice } from '../slice';

/** Gathers the machines of a record that is being made. */
export default function BienBanTiepNhan_AddDevice() {
  const { listTaiSan_State } = useAppSelector(state => state.BienBanTiepNhan_Reducer);
  /** What was noted of one machine is often true of the next. */
  const [note, setNote] = useState('');
  return (
    <AssetScan
      count={listTaiSan_State.length}
      isHeld={({ id_TaiSan }) => listTaiSan_State.some(held => held.id_TaiSan === id_TaiSan)}
      note={note}
      take={(asset, onTaken) => {
        dispatch(ReceivingSlice.update({ listTaiSan_State: [...listTaiSan_State, asset] }));
        setNote(asset.ghiChu);
        onTaken();
      }}
    />
  );
}
