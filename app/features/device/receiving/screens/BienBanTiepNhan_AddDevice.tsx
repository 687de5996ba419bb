import { useState } from 'react';

import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { AssetScan } from '../AssetScan';
import { ReceivingSlice } from '../slice';

/** Scans the machines of a record that isn't saved yet. */
export default function BienBanTiepNhan_AddDevice() {
  const { listTaiSan_State } = useAppSelector(state => state.BienBanTiepNhan_Reducer);
  /** Note of the last machine, suggested for the next one, as it often applies to both. */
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
