import { AppStore } from './AppStore';

/** The code of who is signed in, for what has to stay that user's. */
export const userNow = () => AppStore.getState().AuthReducer.user?.maNS;
