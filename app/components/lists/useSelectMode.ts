import { useState } from 'react';

import type { HeaderMenuEntry } from '../layers/HeaderMenu';
import { useSelection } from './useSelection';

/**
 * A list that opens its rows until the user begins to choose among them. `entries` are for its `HeaderMenu`: the
 * first begins with nothing chosen, the second with everything, and either ends it with nothing.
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
