/*
 * Shows the sign-in logo and dispatches `getStoreLogin` once, when the screen mounts; the screen
 * itself decides nothing about what follows.
 */
import { useEffect } from 'react';

import { ScreenContainer } from '@/components/screens/ScreenContainer';
import { dispatch } from '@/store/dispatch';

import { getStoreLogin } from '../actions';
import { SignInLogo } from '../SignInPage';

export default function AuthLoading() {
  useEffect(() => {
    dispatch(getStoreLogin());
  }, []);
  return (
    <ScreenContainer>
      <SignInLogo />
    </ScreenContainer>
  );
}
