/*
 * Gathers the actions of the four profile slices and builds the submit actions that the profile
 * sagas wait for. A submit action carries the entered values plus a callback; its saga does the
 * request and then answers that callback, which is how a screen learns of success. The state
 * actions of the slices change the store directly, and screens use the error ones for entries they
 * refuse themselves.
 */
import { EmailSlice, PasswordSlice, PhoneSlice, ProfileSlice } from './slice';
import * as T from './types';

export const {
  requestingProfileStart,
  requestingProfileStop,
  updateProfileState,
  showProfileError,
  dismissProfileMessage,
} = ProfileSlice.actions;
export const {
  requestingUpdateEmailStart,
  requestingUpdateEmailStop,
  updateUpdateEmailState: updateEmailState,
  showUpdateEmailError,
  dismissUpdateEmailMessage,
} = EmailSlice.actions;
export const {
  requestingUpdatePhoneStart,
  requestingUpdatePhoneStop,
  updateUpdatePhoneState: updatePhoneState,
  showUpdatePhoneError,
  dismissUpdatePhoneMessage,
} = PhoneSlice.actions;
export const {
  requestingUpdatePasswordStart,
  requestingUpdatePasswordStop,
  updateUpdatePasswordState: updatePasswordState,
  showUpdatePasswordError,
  dismissUpdatePasswordMessage,
} = PasswordSlice.actions;

/**
 * Null, the default, stands for a caller that doesn't need to hear of success.
 */
type Done = (() => void) | null;

export const submitUpdateEmail = (email: string, onSuccess: Done = null) => ({
  type: T.UPDATE_EMAIL_SUBMIT_UPDATE,
  payload: { email, onSuccess },
});
export const resendEmailCode = (email: string, onSuccess: Done = null) => ({
  type: T.UPDATE_EMAIL_RESEND_CODE,
  payload: { email, onSuccess },
});

/**
 * Takes the email beside the code, because the saga sends both and then stores this very address
 * as confirmed.
 */
export const submitVerifyEmail = (email: string, code: string, onSuccess: Done = null) => ({
  type: T.UPDATE_EMAIL_SUBMIT_VERIFY,
  payload: { email, code, onSuccess },
});

export const submitUpdatePhone = (phone: string, onSuccess: Done = null) => ({
  type: T.UPDATE_PHONE_SUBMIT_UPDATE,
  payload: { phone, onSuccess },
});

export const submitUpdatePassword = (password: string, onSuccess: Done = null) => ({
  type: T.UPDATE_PASSWORD_SUBMIT_UPDATE,
  payload: { password, onSuccess },
});
