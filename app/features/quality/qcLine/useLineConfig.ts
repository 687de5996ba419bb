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

  const {
    data: items,
    state,
    reload,
  } = useFetch(config?.phongBanID && !chosenItem ? getDSMaHang(config.phongBanID) : undefined, {
    reloads: false,
  });
  const item = chosenItem ?? items?.find(({ id }) => id === config?.maHang);
  const clear = () => {
    setConfig(null);
    dispatch(clearConfig());
  };
  const choose = (chosen: QCLineConfig, itsItem: MaHangItem | undefined) => {
    setConfig(chosen);
    setChosenItem(itsItem);
    dispatch(saveConfig(chosen));
  };
  return {
    config,
    item,
    /** Whether the chosen item is no longer sewn. Let the user choose another one only between two garments. */
    isOver: items !== undefined && !item,
    clear,
    choose,
    complete: () => state === 'failed' && reload(),
  };
}
