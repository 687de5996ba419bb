import { actionsOf } from '@/store/actions';

import { EmailSlice, PasswordSlice, PhoneSlice, ProfileSlice } from './slice';

const action = actionsOf('app/features/profile/', async () => (await import('./sagas')).ProfileSagas);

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

type Done = (() => void) | null;

export const submitUpdateEmail = action(
  'UPDATE_EMAIL_SUBMIT_UPDATE',
  (email: string, onSuccess: Done = null) => ({ email, onSuccess }),
);
export const resendEmailCode = action(
  'UPDATE_EMAIL_RESEND_CODE',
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
