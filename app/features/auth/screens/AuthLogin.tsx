import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AlertModal } from '@/components/alerts/AlertModal';
import { AppButton } from '@/components/buttons/AppButton';
import {
  AppPasswordInput,
  AppTextInput,
  movesOnTo,
  takenAsTyped,
  useInputRef,
} from '@/components/inputs/inputs';
import { LoadingOverlay } from '@/components/screens/LoadingOverlay';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { device } from '@/platform/device';
import { whenIdle } from '@/platform/idle';
import { openLink } from '@/platform/links';
import { dispatch, useAppSelector } from '@/store/hooks';
import { AppColors, font, scaleSize } from '@/theme';

import { prepareFeatures } from '../..';
import { dismissLoginMessage, showLoginError, submitLogin } from '../actions';
import { DeviceNotRegisteredSheet } from '../DeviceNotRegisteredSheet';
import { SignInPage } from '../SignInPage';
import { storeLink } from '../storeLink';
import type { AppInfo, OnError } from '../types';

const CODE_MISSING = 'Vui lòng nhập mã xác nhận từ thiết bị ban đầu để đăng nhập';

const newerBuild = (info: AppInfo = {}) =>
  (device.platform === 'ios' ? info.iOS_Url : info.android_Url) || storeLink();

export default function AuthLogin() {
  const navigation = useNavigation();
  const params = useParams<'AuthLogin'>() ?? {};
  const { requesting, errorCode, errorMessage, error } = useAppSelector(state => state.LoginReducer);
  const [username, setUsername] = useState(params.username ?? '');
  const [password, setPassword] = useState(params.password ?? '');
  const [confirmCode, setConfirmCode] = useState('');
  const [showConfirmCode, setShowConfirmCode] = useState(false);
  const [showGuide, setShowGuide] = useState(false);
  const passwordInput = useInputRef();
  const codeInput = useInputRef();
  const texts = Strings.screens.auth;

  const onError = useCallback<OnError>((code, message) => {
    if (code !== 'AUTH_LOCKED') return void dispatch(showLoginError(code, message));
    setShowConfirmCode(true);
    setShowGuide(true);
  }, []);

  useEffect(() => whenIdle(() => void prepareFeatures()), []);

  // Why a sign-in the app tried by itself has failed.
  useEffect(() => {
    if (params.error) onError(params.error.code, params.error.message);
  }, [params.error, onError]);

  const signIn = () => {
    Keyboard.dismiss();
    if (!username.trim() || !password) {
      dispatch(showLoginError(500, Strings.common.errors.allFieldsRequired));
    } else if (showConfirmCode && !confirmCode) {
      dispatch(showLoginError(500, CODE_MISSING));
    } else {
      dispatch(submitLogin({ username, password, confirmCode }, null, onError));
    }
  };

  const closeAlert = () => {
    const link = errorCode === 'APP_OUTDATED' && newerBuild(error);
    dispatch(dismissLoginMessage());
    if (link) openLink(link);
  };

  return (
    <>
      <SignInPage title={texts.loginTitle}>
        <AppTextInput
          style={styles.field}
          inputProps={{
            value: username,
            onChangeText: setUsername,
            placeholder: texts.mans,
            ...takenAsTyped,
            ...movesOnTo(passwordInput),
          }}
        />
        <AppPasswordInput
          style={styles.field}
          inputProps={{
            ref: passwordInput,
            value: password,
            onChangeText: setPassword,
            placeholder: texts.password,
            autoCapitalize: 'none',
            returnKeyType: 'done',
            onSubmitEditing: () => (showConfirmCode ? codeInput.current?.focus() : signIn()),
          }}
        />
        {showConfirmCode && (
          <>
            <AppTextInput
              style={styles.field}
              inputProps={{
                ref: codeInput,
                value: confirmCode,
                onChangeText: setConfirmCode,
                placeholder: 'Mã xác nhận đăng nhập',
                ...takenAsTyped,
                returnKeyType: 'next',
                onSubmitEditing: signIn,
              }}
            />
            <TouchableOpacity onPress={() => setShowGuide(true)} role="button">
              <Text style={styles.guide}>Hướng dẫn đăng nhập</Text>
            </TouchableOpacity>
          </>
        )}
        <AppButton label={texts.buttons.login} onPress={signIn} style={styles.button} />
        <AppButton
          label={texts.buttons.forgotPassword}
          colorSet="trans"
          onPress={() => navigation.navigate('AuthForgot', { username })}
        />
      </SignInPage>
      {showConfirmCode && (
        <DeviceNotRegisteredSheet
          visible={showGuide}
          onClose={() => {
            setShowGuide(false);
            // The closing sheet gives the focus back to where it was.
            requestAnimationFrame(() => codeInput.current?.focus());
          }}
        />
      )}
      {requesting && <LoadingOverlay show />}
      <AlertModal
        visible={errorMessage !== ''}
        icon="error"
        showTitle
        title={errorCode}
        message={errorMessage}
        showConfirmButton
        onConfirm={closeAlert}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: scaleSize(16) },
  guide: {
    ...font(16, 'medium500', AppColors.secondary2),
    marginBottom: scaleSize(20),
    textAlign: 'center',
  },
  button: { marginBottom: scaleSize(10), marginTop: scaleSize(8) },
});
