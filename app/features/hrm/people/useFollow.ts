import { useState } from 'react';

import { ignoreSecondTap } from '@/components/root/SecondTapGuard';
import { AppStore } from '@/store/AppStore';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { toggled } from '@/utils/common';

import { updateHrmState } from '../slice';
import { getHrm_ListFollowUser, onFollowUserHrm } from './actions';

/** Marked at once: pressed again meanwhile, the button would take back what has just been done. */
const renewFollowed = (code: string) => {
  const { listFollowUser } = AppStore.getState().HrmReducer;
  dispatch(updateHrmState({ listFollowUser: toggled(listFollowUser, code) }));
  dispatch(getHrm_ListFollowUser());
};

/** Whether the user follows a person or page, and what changes that. */
export function useFollow(maNS_follow: string) {
  const followed = useAppSelector(state => state.HrmReducer.listFollowUser.includes(maNS_follow));
  const known = useAppSelector(state => state.HrmReducer.knowsFollowed);
  const [sending, setSending] = useState(false);
  const toggle = async (onSuccess?: () => void) => {
    ignoreSecondTap();
    setSending(true);
    await dispatchAndWait(
      onFollowUserHrm({ maNS_follow }, () => {
        renewFollowed(maNS_follow);
        onSuccess?.();
      }),
    );
    setSending(false);
  };
  return { followed, known, sending, toggle: (onSuccess?: () => void) => void toggle(onSuccess) };
}
