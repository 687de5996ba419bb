import { dispatch, useAppSelector } from '@/store/hooks';

import { getHrm_ListFollowUser, getHrm_ListFriend, onFollowUserHrm } from './actions';

const renewFollowed = () => {
  dispatch(getHrm_ListFollowUser());
  dispatch(getHrm_ListFriend());
};

/** Whether the user follows a person or page, and what changes that. */
export function useFollow(maNS_follow: string) {
  const followed = useAppSelector(state => state.HrmReducer.listFollowUser.includes(maNS_follow));
  return {
    followed,
    toggle: (onSuccess?: () => void) =>
      dispatch(
        onFollowUserHrm({ maNS_follow }, () => {
          renewFollowed();
          onSuccess?.();
        }),
      ),
  };
}
