import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { differs } from '../unsaved/differs';
import type { SelectHandle } from './SelectModal';

/**
 * Choice of several entries that takes effect with "OK". Closing the sheet in another way asks first, and
 * discards it. Pass `sheet` to the `SelectModal`.
 */
export function useUntilConfirmed<T>(
  ref: Ref<Pick<SelectHandle, 'showModal'>>,
  chosen: readonly T[],
  onConfirm: (chosen: T[]) => void,
) {
  const handle = useRef<SelectHandle>(null);
  /** Undefined until the user taps an entry: until then the current choice is shown, which may still be loading. */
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
