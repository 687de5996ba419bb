import { AppStore } from './AppStore';

/** Employee code of the signed-in user, for data that must stay with that user. */
export const userNow = () => AppStore.getState().AuthReducer.user?.maNS;

/**
 * The same, but undefined once the back end has ended the sign-in: then a colleague can sign in, and what was entered
 * waits on the phone for its owner.
 */
export const signedInUser = () => {
  const { user, tokenObj } = AppStore.getState().AuthReducer;
  return tokenObj && user?.maNS;
};
