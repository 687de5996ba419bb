/*
 * Asks for a username and starts a password reset for it. The name begins with the one from the
 * route params, `send` refuses a blank one on the spot, and any other goes out through
 * `submitForgot`. When that succeeds, its callback opens AuthReset with the same name.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped } from '@/components/inputs/typing';
import { SliceStatusOverlay } from '@/components/screens/SliceStatusOverlay';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';

import { showForgotError } from '../actions';
import { submitForgot } from '../requests';
import { SignInPage } from '../SignInPage';
import { ForgotSlice } from '../slice';

export default function AuthForgot() {
  const navigation = useNavigation();
  const params = useParams<'AuthForgot'>();
  const [username, setUsername] = useState(params?.username ?? '');
  const texts = Strings.screens.auth;

  // The button passes nothing, so `typed` falls back to the state. Trimming serves only the check
  // for blanks; the name is sent as typed.
  const send = (typed = username) => {
    Keyboard.dismiss();
    if (!typed.trim()) return void dispatch(showForgotError(500, texts.errors.emptyUsername));
    dispatch(
      submitForgot(typed, () => {
        // The answer can come after the user has left. Without this check it would pull them from
        // another screen to AuthReset.
        if (navigation.isFocused()) navigation.navigate('AuthReset', { username: typed });
      }),
    );
  };

  return (
    <>
      <SignInPage title={texts.forgotTitle} onBack={navigation.goBack}>
        <AppTextInput
          inputProps={{
            value: username,
            onChangeText: setUsername,
            placeholder: texts.mans,
            ...takenAsTyped,
            returnKeyType: 'done',
            // The last key may not have reached the state yet.
            onSubmitEditing: ({ nativeEvent }) => send(nativeEvent.text),
          }}
        />
        <AppButton label={texts.buttons.accept} onPress={() => send()} style={{ marginTop: scaleSize(24) }} />
      </SignInPage>
      <SliceStatusOverlay slice={ForgotSlice} />
    </>
  );
}
