/*
 * Carries out the submitted changes of email, phone and password. Each worker first waits for the
 * back end, then brings the app's own data in line (the user in AuthReducer, or the saved
 * credentials) and calls onSuccess last. A request that throws ends the steps there, so neither
 * that data nor the screen's success message changes.
 */
import { call, put, select } from '@/store/effects';
import { updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import { updateAuthState } from '../auth/actions';
import { saveCredentials } from '../auth/persistence';
import type { UserRecord } from '../auth/types';
import * as actions from './actions';
import * as requests from './requests';
import { EmailSlice, PasswordSlice, PhoneSlice } from './slice';

/** The signed-in user as the back end now knows them; every screen that shows the user follows. */
function* changeUser(changed: Partial<UserRecord>) {
  const user = yield* select(state => state.AuthReducer.user);
  // The old user is spread first, so the fields in changed win and the others stay: { phoneNumber
  // } alone leaves email and maNS as they were.
  yield* put(updateAuthState({ user: { ...user, ...changed } }));
}

export const ProfileSagas: WatcherList = [
  updates(
    actions.submitUpdateEmail,
    sliceWorker(EmailSlice, function* ({ email, onSuccess }) {
      yield* call(requests.updateEmail, email);
      // A new address counts as unconfirmed until submitVerifyEmail succeeds for it, which sets
      // the flag to true.
      yield* changeUser({ email, isConfirmEmail: false });
      invokeCallback(onSuccess);
    }),
  ),
  updates(
    actions.submitVerifyEmail,
    sliceWorker(EmailSlice, function* ({ email, code, onSuccess }) {
      yield* call(requests.verifyEmail, email, code);
      yield* changeUser({ email, isConfirmEmail: true });
      invokeCallback(onSuccess);
    }),
  ),
  updates(
    actions.submitUpdatePhone,
    sliceWorker(PhoneSlice, function* ({ phone, onSuccess }) {
      yield* call(requests.updatePhone, phone);
      yield* changeUser({ phoneNumber: phone });
      invokeCallback(onSuccess);
    }),
  ),
  updates(
    actions.submitUpdatePassword,
    sliceWorker(PasswordSlice, function* ({ password, onSuccess }) {
      yield* call(requests.updatePassword, password);
      const user = yield* select(state => state.AuthReducer.user);
      // From now on the personnel code signs in, however the user wrote the name so far.
      yield* call(saveCredentials, { username: user?.maNS ?? '', password });
      invokeCallback(onSuccess);
    }),
  ),
];
