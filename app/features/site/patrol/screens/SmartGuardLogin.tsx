/*
 * Signs a guard in to the patrol service with a user name and password. Both fields live in one
 * useForm object, and the button and the keyboard's done key lead to the same submit. The answer's
 * callback greets the guard by name and opens HomeSmartGuard in place of this screen.
 */
import { Image, StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { AppPasswordInput } from '@/components/inputs/AppPasswordInput';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped, useInputRef } from '@/components/inputs/typing';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppImages } from '@/config/AppImages';
import { Strings } from '@/i18n';
import { replace } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles, scaleSize } from '@/theme';

import { smartGuardLogin } from '../requests';

/** Guards sign in to the patrol service separately; their sign-in to the app isn't affected. */
export default function SmartGuardLogin() {
  const { auth, smartGuard } = Strings.screens;
  // Lets the next key of the user name field move the focus to the password without another tap.
  const password = useInputRef();
  const { value, change, sending, submit } = useForm(
    { username: '', password: '' },
    {
      matters: () => false,
      about: null,
      send: signIn =>
        smartGuardLogin(signIn, ({ result }) => {
          // The name comes from the answer, not from what was typed.
          AppGlobals.showToast({ type: 'success', text1: result.hoTen });
          // Replaces the screen instead of adding one on top, so that going back from the home
          // screen doesn't lead to the sign-in form again.
          replace('HomeSmartGuard');
        }),
    },
  );
  return (
    <FeatureScreen title={auth.loginTitle}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <Image source={AppImages.appLogo} style={styles.logo} resizeMode="contain" />
        <AppTextInput
          inputProps={{
            ...takenAsTyped,
            placeholder: smartGuard.username,
            value: value.username,
            // Passes just the edited field; the other one keeps its value in the form.
            onChangeText: username => change({ username }),
            returnKeyType: 'next',
            onSubmitEditing: () => password.current?.focus(),
          }}
        />
        <AppPasswordInput
          inputProps={{
            ref: password,
            placeholder: auth.password,
            value: value.password,
            onChangeText: text => change({ password: text }),
            returnKeyType: 'done',
            // The arrow function keeps the keyboard event from reaching submit as an argument.
            onSubmitEditing: () => submit(),
          }}
        />
        <AppButton label={auth.buttons.login} role="do" disabled={sending} onPress={() => submit()} />
      </FormScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', height: scaleSize(100), width: scaleSize(200) },
});
