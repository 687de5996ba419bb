/*
 * Sets a new password with the code that was sent to the user. `useForm` holds the three fields
 * and gets the functions that check them, report a refusal and build the request. Success of
 * either the reset or a repeated sending of the code only sets `notice`, which opens the alert;
 * confirming the alert decides whether the user stays here or goes to the sign-in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AlertModal } from '@/components/alerts/AlertModal';
import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { AppPasswordInput } from '@/components/inputs/AppPasswordInput';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { movesOnTo, takenAsTyped, useInputRef } from '@/components/inputs/typing';
import { SliceStatusOverlay } from '@/components/screens/SliceStatusOverlay';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';
import { reset } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { openLink } from '@/platform/links';
import { dispatch } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';
import { firstError } from '@/utils/validation';

import { showResetError } from '../actions';
import { resendResetCode, submitResetPassword } from '../requests';
import { SignInPage } from '../SignInPage';
import { ResetSlice } from '../slice';

export default function AuthReset() {
  const navigation = useNavigation();
  // There is no fallback here, unlike in AuthForgot: the route has to be opened with a username,
  // since both the reset and the resending need it.
  const { username } = useParams<'AuthReset'>();
  // One alert serves both successes: null hides it, and the value selects the message and what
  // closing it does.
  const [notice, setNotice] = useState<'sentAgain' | 'done' | null>(null);
  const passwordInput = useInputRef();
  const repeatInput = useInputRef();
  const texts = Strings.screens.auth;

  const { value, change, submit } = useForm(
    { code: '', password: '', repeated: '' },
    {
      about: null,
      // The order sets which message wins when several rules are broken: a blank code comes before
      // a short password, and that before a mismatch. For 'abc12' repeated as 'other', the user
      // reads about the length, as it has 5 characters and needs 6.
      validate: ({ code, password, repeated }) =>
        firstError([
          [!code.trim(), texts.errors.invalidCode],
          [password.length < 6, texts.errors.shortPassword],
          [password !== repeated, texts.errors.passwordNotMatch],
        ]),
      tell: refusal => dispatch(showResetError(500, refusal)),
      // The code loses the blanks around it, as a pasted one may have them. The password keeps its
      // own, so 'abcde ' counts as 6 characters and is set with the blank.
      send: ({ code, password }) =>
        submitResetPassword(username, code.trim(), password, () => setNotice('done')),
    },
  );
  const closeNotice = () => {
    // This changes the state only for the next render, so `notice` below still has the value that
    // the alert was showing.
    setNotice(null);
    // The sign-in screen starts with this username filled in. After 'sentAgain' the user stays,
    // with the fields as they were, to enter the new code.
    if (notice === 'done') reset('AuthLogin', { username });
  };

  return (
    <>
      <SignInPage title={texts.resetTitle} onBack={navigation.goBack}>
        <Text style={styles.note}>{texts.codeSent}</Text>
        <AppTextInput
          style={styles.field}
          inputProps={{
            value: value.code,
            onChangeText: code => change({ code }),
            placeholder: texts.code,
            ...takenAsTyped,
            ...movesOnTo(passwordInput),
          }}
        />
        <AppPasswordInput
          style={styles.field}
          inputProps={{
            ref: passwordInput,
            value: value.password,
            onChangeText: password => change({ password }),
            placeholder: texts.newPassword,
            ...movesOnTo(repeatInput),
          }}
        />
        <AppPasswordInput
          style={styles.field}
          inputProps={{
            ref: repeatInput,
            value: value.repeated,
            onChangeText: repeated => change({ repeated }),
            placeholder: texts.confirmPassword,
            returnKeyType: 'done',
            onSubmitEditing: () => submit(),
          }}
        />
        <AppButton label={texts.buttons.reset} onPress={() => submit()} style={styles.button} />
        <AppButton
          label={texts.buttons.resend}
          colorSet="trans"
          onPress={() => dispatch(resendResetCode(username, () => setNotice('sentAgain')))}
        />
        <AppButton
          label={texts.buttons.noCode}
          colorSet="trans"
          onPress={() => openLink(EnvConfig.SUPPORT_PAGE_URL)}
        />
      </SignInPage>
      <SliceStatusOverlay slice={ResetSlice} />
      <AlertModal
        visible={notice !== null}
        icon="success"
        message={notice === 'done' ? texts.resetDone : texts.codeSentAgain}
        showConfirmButton
        onConfirm={closeNotice}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    ...AppTexts.aside,
    marginBottom: scaleSize(16),
    textAlign: 'center',
  },
  field: { marginBottom: scaleSize(16) },
  button: { marginBottom: scaleSize(10), marginTop: scaleSize(8) },
});
