import { useEffect, useRef, useState } from 'react';

import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/hooks';

import { updateHrmState } from '../slice';
import type { HrmPost, PostDraft } from '../types';

function keepUnsent(of: string, draft: PostDraft) {
  const { unsentPosts } = AppStore.getState().HrmReducer;
  dispatch(updateHrmState({ unsentPosts: [...unsentPosts, { of, draft }] }));
}

function takeUnsent(wanted: string) {
  const { unsentPosts } = AppStore.getState().HrmReducer;
  const found = unsentPosts.find(({ of }) => of === wanted);
  if (found) dispatch(updateHrmState({ unsentPosts: unsentPosts.filter(entry => entry !== found) }));
  return found?.draft;
}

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
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  const show = (isShow: boolean, sends = false) => setComposer(held => ({ ...held, isShow, sends }));
  const placeOf = (editData: HrmPost | null) => (editData ? `post ${editData.id}` : postToUser);
  return {
    compose: (editData: HrmPost | null) => {
      if (composer.sends) return show(true, true);
      const unsent = takeUnsent(placeOf(editData));
      setComposer(({ opening }) => ({ isShow: true, sends: false, editData, unsent, opening: opening + 1 }));
    },
    opening: composer.opening,
    props: {
      modalVisible: composer.isShow,
      editData: composer.editData,
      unsent: composer.unsent,
      onExitModal: () => show(false),
      onLeave: () => show(false, true),
      onReturn: (draft: PostDraft) =>
        isHere.current ? show(true) : keepUnsent(placeOf(composer.editData), draft),
    },
  };
}
