import { listedVersion } from '@/platform/appStore';
import { device } from '@/platform/device';
import { call, put, select } from '@/store/effects';
import { first, latest, type WatcherList } from '@/store/watchers';
import { answer, quietWorker, sliceWorker } from '@/store/workers';
import { stored } from '@/utils/stored';

import { resumeSignIn, updateAuthState } from '../auth/actions';
import { getEPAYUrl } from '../salary/services';
import * as actions from './actions';
import { loadLocalCalendar, loadServerData } from './calendarCopy';
import * as services from './services';
import { HomeSlice } from './slice';
import * as T from './types';

const PACKAGE = 'vn.qel.office';

const hintClosed = stored('func_sort_tooltip', false);
const order = stored<number[]>('functions_order', []);
const publicAddress = stored('ip_wan', '');

const checkUpdate = quietWorker<typeof actions.checkAppUpdate>(function* ({ onSuccess }) {
  if (device.platform === 'ios') {
    const { data } = yield* call(services.getIosBuild);
    answer(onSuccess, device.buildNumber < parseInt(String(data.iosBuild), 10));
  } else {
    // Any difference counts: a version taken back in the store is offered too.
    answer(onSuccess, (yield* call(listedVersion, PACKAGE)) !== device.appVersion);
  }
});

const updateAvatar = sliceWorker<typeof actions.uploadAvatar>(HomeSlice, function* ({ image, onSuccess }) {
  const { data } = yield* call(services.uploadAvatar, image.path);
  const user = { ...(yield* select(state => state.AuthReducer.user)), avatarUrl: data.url };
  yield* put(updateAuthState({ user }));
  answer(onSuccess, user);
});

const resumeLogin = quietWorker(function* () {
  yield* put(resumeSignIn());
});

const getEpayUrl = sliceWorker<typeof actions.getEPAYUrl>(HomeSlice, function* ({ onSuccess }) {
  const { data } = yield* call(getEPAYUrl);
  answer(onSuccess, data.url);
});

const getShowToolTip = quietWorker<typeof actions.getShowDragToolTip>(function* ({ onSuccess }) {
  answer(onSuccess, !(yield* call(hintClosed.get)));
});

const setHideToolTip = quietWorker(function* () {
  yield* call(hintClosed.set, true);
});

const sortFunctions = quietWorker<typeof actions.updateFunctionsSort>(function* ({ list }) {
  const ids = list.map(({ id }) => id);
  yield* put(actions.updateHomeState({ order: ids }));
  yield* call(order.set, ids);
});

const saveIP_Wan = quietWorker<typeof actions.saveIP_Wan>(function* ({ data, onSuccess }) {
  yield* call(publicAddress.set, data);
  answer(onSuccess);
});

const loadLocalStorage = quietWorker(function* () {
  yield* put(actions.updateHomeState({ order: yield* call(order.get) }));
});

export const HomeSagas: WatcherList = [
  latest(T.WELCOME_CHECK_APP_UPDATE, checkUpdate),
  first(T.WELCOME_UPLOAD_AVATAR, updateAvatar),
  latest(T.HOME_RESUME_LOGIN, resumeLogin),
  latest(T.WELCOME_GET_EPAY_URL, getEpayUrl),
  latest(T.WELCOME_SORT_FUNCTIONS, sortFunctions),
  latest(T.WELCOME_CHECK_SHOW_DRAG_TOOLTIP, getShowToolTip),
  latest(T.WELCOME_SET_HIDE_DRAG_TOOLTIP, setHideToolTip),
  latest(T.SAVE_IP_WAN, saveIP_Wan),
  latest(T.GET_LOCAL_STORAGE, loadLocalStorage),
  latest(T.GET_SERVER_DATA, loadServerData),
  // Two copies at a time would each add every entry.
  first(T.GET_LOCAL_CALENDAR, loadLocalCalendar),
];
