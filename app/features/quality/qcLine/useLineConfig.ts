import { useEffect, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { dispatch } from '@/store/dispatch';

import { clearConfig, loadConfig, saveConfig } from './actions';
import { getDSMaHang } from './requests';
import type { MaHangItem, QCLineConfig } from './types';

/** What the next garments belong to: missing until the phone's entry was read, null where nothing is chosen. */
export function useLineConfig() {
  const [config, setConfig] = useState<QCLineConfig | null>();
  const [chosenItem, setChosenItem] = useState<MaHangItem>();
  useEffect(() => {
    dispatch(loadConfig(setConfig));
  }, []);

  // What was chosen another day may no longer be sewn.
  const {
    data: items,
    state,
    reload,
  } = useFetch(config?.phongBanID && !chosenItem ? getDSMaHang(config.phongBanID) : undefined, {
    reloads: false,
  });
  const item = chosenItem ?? items?.find(({ id }) => id === config?.maHang);
  const isOver = items !== undefined && !item;
  useEffect(() => {
    if (!isOver) return;
    setConfig(null);
    dispatch(clearConfig());
  }, [isOver]);

  const choose = (chosen: QCLineConfig, itsItem: MaHangItem | undefined) => {
    setConfig(chosen);
    setChosenItem(itsItem);
    dispatch(saveConfig(chosen));
  };
  return { config, item, choose, complete: () => state === 'failed' && reload() };
}
