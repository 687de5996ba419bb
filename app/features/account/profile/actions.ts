/*
 * Builds the actions that change the email address, phone number and password, and passes on the
 * error actions of their slices.
 */
import { actionsOf } from '@/store/actions';

import { EmailSlice, PasswordSlice, PhoneSlice, PREFIX } from './slice';

/**
 * The sagas are imported when this callback runs, so loading the actions alone doesn't load them.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProfileSagas);

export const { showUpdateEmailError } = EmailSlice.actions;
export const { showUpdatePhoneError } = PhoneSlice.actions;
export const { showUpdatePasswordError } = PasswordSlice.actions;

/**
 * Travels in the payload; null means that the caller awaits no success.
 */
type Done = (() => void) | null;

export const submitUpdateEmail = action(
  'UPDATE_EMAIL_SUBMIT_UPDATE',
  (email: string, onSuccess: Done = null) => ({ email, onSuccess }),
);

export const submitVerifyEmail = action(
  'UPDATE_EMAIL_SUBMIT_VERIFY',
  (email: string, code: string, onSuccess: Done = null) => ({ email, code, onSuccess }),
);

export const submitUpdatePhone = action(
  'UPDATE_PHONE_SUBMIT_UPDATE',
  (phone: string, onSuccess: Done = null) => ({ phone, onSuccess }),
);

export const submitUpdatePassword = action(
  'UPDATE_PASSWORD_SUBMIT_UPDATE',
  (password: string, onSuccess: Done = null) => ({ password, onSuccess }),
);
