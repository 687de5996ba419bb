/*
 * Carries out the profile changes that the screens submit. A worker first sends its request, then
 * brings what is held on this side into line (the user in the auth state, or the saved
 * credentials), and answers the screen's callback last. The order matters: a call that throws
 * skips the steps after it, so nothing is changed here and no success is reported.
 */
import { call, put, select } from '@/store/effects';
import { first, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import { updateAuthState } from '../auth/actions';
import { saveCredentials } from '../auth/persistence';
import type { UserRecord } from '../auth/types';
import type * as actions from './actions';
import * as services from './services';
import { EmailSlice, PasswordSlice, PhoneSlice } from './slice';
import * as T from './types';

/** The signed-in user as the back end now knows them; every screen that shows the user follows. */
function* changeUser(changed: Partial<UserRecord>) {
  // Reads the user only now, after the request, so that fields changed in the meantime are kept.
  // The changed fields are spread last and win.
  const user = yield* select(state => state.AuthReducer.user);
  yield* put(updateAuthState({ user: { ...user, ...changed } }));
}

const updateEmail = sliceWorker<typeof actions.submitUpdateEmail>(
  EmailSlice,
  function* ({ email, onSuccess }) {
    yield* call(services.updateEmail, email);
    // A new address counts as unconfirmed until `verifyEmail` sets the flag to true.
    yield* changeUser({ email, isConfirmEmail: false });
    answer(onSuccess);
  },
);

const resendEmailCode = sliceWorker<typeof actions.resendEmailCode>(
  EmailSlice,
  function* ({ email, onSuccess }) {
    yield* call(services.resendEmailCode, email);
    answer(onSuccess);
  },
);

const verifyEmail = sliceWorker<typeof actions.submitVerifyEmail>(
  EmailSlice,
  function* ({ email, code, onSuccess }) {
    yield* call(services.verifyEmail, email, code);
    // Stores the address again with the flag, so that the confirmed address is the one the code
    // was sent in for.
    yield* changeUser({ email, isConfirmEmail: true });
    answer(onSuccess);
  },
);

const updatePhone = sliceWorker<typeof actions.submitUpdatePhone>(
  PhoneSlice,
  function* ({ phone, onSuccess }) {
    yield* call(services.updatePhone, phone);
    yield* changeUser({ phoneNumber: phone });
    answer(onSuccess);
  },
);

const updatePassword = sliceWorker<typeof actions.submitUpdatePassword>(
  PasswordSlice,
  function* ({ password, onSuccess }) {
    yield* call(services.updatePassword, password);
    const user = yield* select(state => state.AuthReducer.user);
    // From now on the personnel code signs in, however the user wrote the name so far.
    yield* call(saveCredentials, { username: user?.maNS ?? '', password });
    answer(onSuccess);
  },
);

/**
 * An action type without an entry here starts none of these workers.
 */
export const ProfileSagas: WatcherList = [
  first(T.UPDATE_EMAIL_SUBMIT_UPDATE, updateEmail),
  first(T.UPDATE_EMAIL_RESEND_CODE, resendEmailCode),
  first(T.UPDATE_EMAIL_SUBMIT_VERIFY, verifyEmail),
  first(T.UPDATE_PHONE_SUBMIT_UPDATE, updatePhone),
  first(T.UPDATE_PASSWORD_SUBMIT_UPDATE, updatePassword),
];
