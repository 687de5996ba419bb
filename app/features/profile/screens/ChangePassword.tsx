/*
 * Lets the signed-in user choose a new password by entering it twice. Submitting first checks both
 * entries on the device; a refusal goes to the password slice as an error, and only an accepted
 * password is dispatched to the saga. The saga's answer sets a flag that turns on the success
 * message.
 */
import { useState } from 'react';

import { AppPasswordInput, movesOnTo, useInputRef } from '@/components/inputs/inputs';
import { Strings } from '@/i18n';
import { dispatch, useUser } from '@/store/hooks';

import { showUpdatePasswordError, submitUpdatePassword } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { refusePassword } from '../refusals';
import { PasswordSlice } from '../slice';

export default function ChangePassword() {
  const { soCMT } = useUser();
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // Stays false until the saga answers, so `success` gets false rather than a text up to then.
  const [updated, setUpdated] = useState(false);
  const repeatInput = useInputRef();
  const texts = Strings.screens.profile;

  const submit = () => {
    // The user's `soCMT` is part of the check, so the same two entries can be judged differently
    // for different users.
    const refusal = refusePassword(password, repeated, soCMT);
    if (refusal) return void dispatch(showUpdatePasswordError('USER_00', refusal));
    dispatch(submitUpdatePassword(password, () => setUpdated(true)));
  };

  return (
    <ChangeScreen
      slice={PasswordSlice}
      title={texts.updatePassword}
      onSubmit={submit}
      success={updated && texts.messages.updatePasswordSuccess}
    >
      <AppPasswordInput
        inputProps={{
          value: password,
          onChangeText: setPassword,
          placeholder: texts.newPassword,
          autoCapitalize: 'none',
          ...movesOnTo(repeatInput),
        }}
      />
      <AppPasswordInput
        inputProps={{
          ref: repeatInput,
          value: repeated,
          onChangeText: setRepeated,
          placeholder: texts.confirmPassword,
          autoCapitalize: 'none',
          returnKeyType: 'done',
          onSubmitEditing: submit,
        }}
      />
    </ChangeScreen>
  );
}
