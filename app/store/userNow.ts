import { AppStore } from './AppStore';

/** Employee code of the signed-in user, for data that must stay with that user. */
export const userNow = () => AppStore.getState().AuthReducer.user?.maNS;
