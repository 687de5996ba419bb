import { useState } from 'react';

import type { HrmPost, PostDraft } from '../types';
import { takeUnsent } from './unsent';

/** Opens the composer for a new post on somebody's timeline or page, or for one to be changed. */
export function useComposer(postToUser: string) {
  const [composer, setComposer] = useState({
    isShow: false,
    /** Left while it sends: it is needed if that fails, so no other one takes its place. */
    sends: false,
    editData: null as HrmPost | null,
    unsent: undefined as PostDraft | undefined,
    opening: 0,
  });
  const { isShow, sends, editData, unsent, opening } = composer;
  const show = (isShown: boolean, goesOn = false) =>
    setComposer(held => ({ ...held, isShow: isShown, sends: goesOn }));
  return {
    compose: (post: HrmPost | null) => {
      if (sends) return show(true, true);
      const found = takeUnsent({ postToUser, editData: post });
      setComposer({ isShow: true, sends: false, editData: post, unsent: found, opening: opening + 1 });
    },
    opening,
    props: {
      ...{ modalVisible: isShow, postToUser, editData, unsent },
      onExitModal: () => show(false),
      onLeave: () => show(false, true),
      onReturn: () => show(true),
    },
  };
}
