import { useState } from 'react';

import type { HrmPost } from '../types';

/** Opens the composer for a new post or one to be changed. */
export function useComposer() {
  const [composer, setComposer] = useState({
    isShow: false,
    /** Left while it sends: it is needed if that fails, so no other one takes its place. */
    sends: false,
    editData: null as HrmPost | null,
    opening: 0,
  });
  const show = (isShow: boolean, sends = false) => setComposer(held => ({ ...held, isShow, sends }));
  return {
    compose: (editData: HrmPost | null) =>
      setComposer(held =>
        held.sends
          ? { ...held, isShow: true }
          : { isShow: true, sends: false, editData, opening: held.opening + 1 },
      ),
    opening: composer.opening,
    props: {
      modalVisible: composer.isShow,
      editData: composer.editData,
      onExitModal: () => show(false),
      onLeave: () => show(false, true),
      onReturn: () => show(true),
    },
  };
}
