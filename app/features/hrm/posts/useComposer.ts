import { useState } from 'react';

import type { HrmPost, UnsentPost } from '../types';
import { takeUnsent } from './unsent';

/** Opens the composer for a new post on somebody's timeline or page, or for one to be changed. */
export function useComposer(postToUser: string) {
  const [composer, setComposer] = useState({
    isShow: false,
    editData: null as HrmPost | null,
    unsent: undefined as UnsentPost | undefined,
    opening: 0,
  });
  const { isShow, editData, unsent, opening } = composer;
  return {
    compose: (post: HrmPost | null) => {
      const found = takeUnsent({ postToUser, editData: post });
      setComposer({ isShow: true, editData: post, unsent: found, opening: opening + 1 });
    },
    opening,
    props: {
      modalVisible: isShow,
      postToUser,
      editData,
      unsent,
      onExitModal: () => setComposer(held => ({ ...held, isShow: false })),
      onReturn: () => setComposer(held => ({ ...held, isShow: true })),
    },
  };
}
