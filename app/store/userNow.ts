import { AppStore } from './AppStore';

/** Employee code of the signed-in user, for data that must stay with that user. */
export const userNow = () => AppStore.getState().AuthReducer.user?.maNS;

/**
 * Like `userNow`, but undefined once the back end has ended the sign-in: then a colleague can sign in, and unsaved
 * input waits on the phone for its owner.
 */
export const signedInUser = () => {
  const { user, tokenObj } = AppStore.getState().AuthReducer;
  return tokenObj && user?.maNS;
};
