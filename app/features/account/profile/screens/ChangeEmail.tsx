import { useState } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { AppTextInput, takenAsTyped } from '@/components/inputs/inputs';
import { useUnsaved } from '@/components/unsaved/unsaved';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import { dispatch, useUser } from '@/store/hooks';

import { showUpdateEmailError, submitUpdateEmail, submitVerifyEmail } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { refuseEmail } from '../refusals';
import { resendEmailCode } from '../requests';
import { EmailSlice } from '../slice';

export default function ChangeEmail() {
  const { email: stored } = useUser();
  const [email, setEmail] = useState(stored ?? '');
  const [code, setCode] = useState('');
  const [done, setDone] = useState<'updated' | 'resent' | 'verified'>();
  const texts = Strings.screens.email;
  useUnsaved(email !== (stored ?? '') || code !== '');
  /** The stored address waits for the code mailed to it; any other has to be stored first. */
  const verifying = email.trim() !== '' && email.trim() === stored;

  const send = (action: AppAction, sentCode?: string) => {
    const refusal = refuseEmail(email, sentCode);
    dispatch(refusal ? showUpdateEmailError(500, refusal) : action);
  };
  const update = () => send(submitUpdateEmail(email, () => setDone('updated')));
  const verify = () =>
    send(
      submitVerifyEmail(email, code, () => setDone('verified')),
      code,
    );
  const resend = () => send(resendEmailCode(email, () => setDone('resent')));

  return (
    <ChangeScreen
      slice={EmailSlice}
      title={texts.title}
      buttonLabel={verifying ? texts.buttons.verify : texts.buttons.update}
      onSubmit={verifying ? verify : update}
      success={done && texts.messages[done]}
      onSuccessRead={done === 'verified' ? undefined : () => setDone(undefined)}
    >
      <AppTextInput
        label="EMAIL"
        inputProps={{
          value: email,
          onChangeText: setEmail,
          placeholder: texts.email,
          keyboardType: 'email-address',
          ...takenAsTyped,
          returnKeyType: 'next',
        }}
      />
      {verifying && (
        <>
          <AppTextInput
            label={texts.code.toUpperCase()}
            inputProps={{
              value: code,
              onChangeText: setCode,
              placeholder: texts.code,
              ...takenAsTyped,
              returnKeyType: 'next',
            }}
          />
          <AppButton colorSet="trans" label={texts.buttons.resend} onPress={resend} />
        </>
      )}
    </ChangeScreen>
  );
}
