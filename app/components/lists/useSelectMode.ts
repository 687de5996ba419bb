import { useState } from 'react';

import type { HeaderMenuEntry } from '../layers/HeaderMenu';
import { useSelection } from './useSelection';

/**
 * Selection mode for a list whose rows otherwise open when pressed. `entries` are for its `HeaderMenu`: "Chọn"
 * (select) starts with no row selected, "Chọn tất cả" (select all) with all. In selection mode both of them
 * clear the selection and end the mode.
 */
export function useSelectMode<Row>(...rows: Parameters<typeof useSelection<Row>>) {
  const selection = useSelection(...rows);
  const [on, setOn] = useState(false);
  const turn = (begin?: () => void) => () => {
    if (on) selection.clear();
    else begin?.();
    setOn(!on);
  };
  const entries: HeaderMenuEntry[] = [
    { text: on ? 'Bỏ chọn' : 'Chọn', onPress: turn() },
    { text: on ? 'Bỏ chọn tất cả' : 'Chọn tất cả', onPress: turn(selection.all) },
  ];
  return { ...selection, on, entries };
}
