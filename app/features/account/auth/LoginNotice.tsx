/*
 * Covers the sign-in with a loading overlay while a request runs, and shows an alert as long as
 * the store holds an error message. Confirming the alert clears the message.
 */
import { AlertModal } from '@/components/alerts/AlertModal';
import { LoadingOverlay } from '@/components/screens/LoadingOverlay';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { dismissLoginMessage } from './actions';
import { storeLink } from './storeLink';
import type { AppInfo } from './types';

/**
 * Uses the address that came with the error, and the store's link if that is missing or empty.
 * Every platform but iOS takes the Android address.
 */
const newerBuild = (info: AppInfo = {}) =>
  (device.platform === 'ios' ? info.iOS_Url : info.android_Url) || storeLink();

/** Shows that the sign-in is in progress, or why it failed. If the app is too old, it offers the newer build. */
export function LoginNotice() {
  const { requesting, errorCode, errorMessage, error } = useAppSelector(state => state.LoginReducer);
  const close = () => {
    // False for any other error, so confirming then only dismisses the alert.
    const link = errorCode === 'APP_OUTDATED' && newerBuild(error);
    dispatch(dismissLoginMessage());
    if (link) openLink(link);
  };
  return (
    <>
      {requesting && <LoadingOverlay show />}
      <AlertModal
        visible={errorMessage !== ''}
        icon="error"
        showTitle
        title={errorCode}
        message={errorMessage}
        showConfirmButton
        onConfirm={close}
      />
    </>
  );
}
