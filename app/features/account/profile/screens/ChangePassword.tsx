/*
 * Asks for the new password twice and submits it once. The form checks both entries before
 * anything is dispatched; when the saga calls back, updated turns on the success message. Only
 * password is sent, as repeated exists for the comparison alone.
 */
import { useState } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { AppPasswordInput } from '@/components/inputs/AppPasswordInput';
import { movesOnTo, useInputRef } from '@/components/inputs/typing';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';

import { showUpdatePasswordError, submitUpdatePassword } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { validatePassword } from '../refusals';
import { PasswordSlice } from '../slice';

export default function ChangePassword() {
  // Handed to validatePassword, because a new password equal to this number has a refusal of its
  // own in the texts.
  const { soCMT } = useUser();
  const [updated, setUpdated] = useState(false);
  // Links the two fields: the first gets movesOnTo(repeatInput), which has a target only while the
  // second holds this ref.
  const repeatInput = useInputRef();
  const texts = Strings.screens.profile;

  const { value, change, submit } = useForm(
    { password: '', repeated: '' },
    {
      about: null,
      validate: ({ password, repeated }) => validatePassword(password, repeated, soCMT),
      tell: refusal => dispatch(showUpdatePasswordError('USER_00', refusal)),
      send: ({ password }) => submitUpdatePassword(password, () => setUpdated(true)),
    },
  );

  return (
    <ChangeScreen
      slice={PasswordSlice}
      title={texts.updatePassword}
      onSubmit={() => submit()}
      success={updated && texts.messages.updatePasswordSuccess}
    >
      <AppPasswordInput
        inputProps={{
          value: value.password,
          onChangeText: password => change({ password }),
          placeholder: texts.newPassword,
          autoCapitalize: 'none',
          ...movesOnTo(repeatInput),
        }}
      />
      <AppPasswordInput
        inputProps={{
          ref: repeatInput,
          value: value.repeated,
          onChangeText: repeated => change({ repeated }),
          placeholder: texts.confirmPassword,
          autoCapitalize: 'none',
          returnKeyType: 'done',
          // The keyboard's done key calls the same submit as the button, so both ways pass the
          // same checks.
          onSubmitEditing: () => submit(),
        }}
      />
    </ChangeScreen>
  );
}
