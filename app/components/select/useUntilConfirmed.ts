import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { differs } from '../unsaved/differs';
import type { SelectHandle } from './SelectModal';

/**
 * A choice of several that counts once "OK" is pressed: closing the sheet in another way asks first, and drops it.
 * `sheet` is for its `SelectModal`.
 */
export function useUntilConfirmed<T>(
  ref: Ref<Pick<SelectHandle, 'showModal'>>,
  chosen: readonly T[],
  onConfirm: (chosen: T[]) => void,
) {
  const handle = useRef<SelectHandle>(null);
  /** Missing until something is tapped: as long what is chosen by now, which may still be on its way. */
  const [changed, setChanged] = useState<T[]>();
  useImperativeHandle(ref, () => ({
    showModal: () => {
      setChanged(undefined);
      handle.current?.showModal();
    },
  }));
  return {
    draft: changed ?? [...chosen],
    change: setChanged,
    sheet: {
      ref: handle,
      form: {
        unsaved: changed !== undefined && differs({ changed }, { changed: chosen }),
        reset: () => setChanged(undefined),
      },
      onConfirm: () => changed && onConfirm(changed),
    },
  };
}
