/*
 * Signs the user in with a username and password, plus a code from another phone once the back end
 * has answered `AUTH_LOCKED`. Both the button and the keyboard end in `signIn`, which checks the
 * fields and dispatches `submitLogin`. Its failures, like an error handed over in the route
 * params, go through `tellFailure`, which either shows the message or opens the code field and its
 * guide.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AppPasswordInput } from '@/components/inputs/AppPasswordInput';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { movesOnTo, takenAsTyped, useInputRef } from '@/components/inputs/typing';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { whenIdle } from '@/platform/idle';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';

import { prepareFeatures } from '../../..';
import { showLoginError, submitLogin } from '../actions';
import { DeviceCodeField } from '../DeviceCodeField';
import { LoginNotice } from '../LoginNotice';
import { SignInPage } from '../SignInPage';
import type { OnError } from '../types';

const CODE_MISSING = 'Vui lòng nhập mã xác nhận từ thiết bị ban đầu để đăng nhập';

export default function AuthLogin() {
  const navigation = useNavigation();
  const params = useParams<'AuthLogin'>() ?? {};
  const [username, setUsername] = useState(params.username ?? '');
  const [password, setPassword] = useState(params.password ?? '');
  const [confirmCode, setConfirmCode] = useState('');
  /** Account that needs a code from another phone; "" if unknown. Other accounts can sign in here without one. */
  const [locked, setLocked] = useState<string>();
  const showConfirmCode = locked !== undefined;
  // With `locked` at 'a', typing the name 'b' makes the code optional again, though its field
  // stays visible. An empty `locked` demands a code for every name, and undefined for none.
  const needsCode = locked === '' || locked === username;
  // The field is marked as rejected only while it still holds this code, so editing it removes the
  // mark. The empty string marks nothing, as after a first attempt without a code.
  const [rejectedCode, setRejectedCode] = useState('');
  const [showGuide, setShowGuide] = useState(false);
  const passwordInput = useInputRef();
  const codeInput = useInputRef();
  const texts = Strings.screens.auth;

  // The account and code come in as arguments because the user may edit the fields while the
  // request runs. The empty dependency list keeps the function the same between renders; otherwise
  // the effect below would repeat its error after each one.
  const tellFailure = useCallback((of: string, sentCode: string, ...[code, message]: Parameters<OnError>) => {
    if (code !== 'AUTH_LOCKED') return void dispatch(showLoginError(code, message));
    setLocked(of);
    setRejectedCode(sentCode);
    setShowGuide(true);
  }, []);

  // Waits for an idle moment, and hands the result of `whenIdle` to React as the effect's cleanup.
  useEffect(() => whenIdle(() => void prepareFeatures()), []);

  // Shows why an automatic sign-in has failed.
  useEffect(() => {
    if (params.error) tellFailure(params.username ?? '', '', params.error.code, params.error.message);
  }, [params.error, params.username, tellFailure]);

  /** The last key may not have reached the state yet when Enter follows: then `typed` has the field's own text. */
  const signIn = (typed: { password?: string; code?: string } = {}) => {
    Keyboard.dismiss();
    // With `??`, a field that reports an empty text counts as empty instead of falling back to the
    // state.
    const sent = typed.password ?? password;
    // Pasted from a message, it can have blanks around it.
    const code = (typed.code ?? confirmCode).trim();
    // Blanks alone are no username, but they count in a password, which is sent untouched.
    if (!username.trim() || !sent) {
      dispatch(showLoginError(500, Strings.common.errors.allFieldsRequired));
    } else if (needsCode && !code) {
      dispatch(showLoginError(500, CODE_MISSING));
    } else {
      dispatch(
        submitLogin({ username, password: sent, confirmCode: code }, null, (...failure) =>
          tellFailure(username, code, ...failure),
        ),
      );
    }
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
            // Once the code field is visible, Enter leads there first, and the sign-in then takes
            // the password from the state.
            onSubmitEditing: ({ nativeEvent }) =>
              showConfirmCode ? codeInput.current?.focus() : signIn({ password: nativeEvent.text }),
          }}
        />
        {showConfirmCode && (
          <DeviceCodeField
            ref={codeInput}
            value={confirmCode}
            onChangeText={setConfirmCode}
            returnKeyType="next"
            onSubmitEditing={({ nativeEvent }) => signIn({ code: nativeEvent.text })}
            isRejected={rejectedCode !== '' && rejectedCode === confirmCode.trim()}
            guideOpen={showGuide}
            onGuide={setShowGuide}
          />
        )}
        <AppButton label={texts.buttons.login} onPress={() => signIn()} style={styles.button} />
        <AppButton
          label={texts.buttons.forgotPassword}
          colorSet="trans"
          onPress={() => navigation.navigate('AuthForgot', { username })}
        />
      </SignInPage>
      <LoginNotice />
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: scaleSize(16) },
  button: { marginBottom: scaleSize(10), marginTop: scaleSize(8) },
});
