/*
 * Changes the signed-in user's email and verifies it on the same screen. What the form does
 * depends on comparing the typed address with the stored one: equal means verify, different means
 * save. After a save the saga puts the new address into the store, so the comparison turns true
 * and the code field appears without any navigation. The outcome is kept in done, which picks the
 * message to show.
 */
import { useState } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped } from '@/components/inputs/typing';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';

import { showUpdateEmailError, submitUpdateEmail, submitVerifyEmail } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { validateEmail } from '../refusals';
import { resendEmailCode } from '../requests';
import { EmailSlice } from '../slice';

export default function ChangeEmail() {
  const { email: stored } = useUser();
  // The value doubles as the key into texts.messages, so a new outcome needs a message of the same
  // name.
  const [done, setDone] = useState<'updated' | 'resent' | 'verified'>();
  const texts = Strings.screens.email;
  const tell = (refusal: string) => dispatch(showUpdateEmailError(500, refusal));
  /**
   * If the address is saved already, the form verifies it with the code mailed to it; otherwise it saves the
   * address first.
   */
  const isStored = (email: string) => email.trim() !== '' && email.trim() === stored;
  const {
    value: { email, code },
    change,
    setSaved,
    submit,
  } = useForm(
    { email: stored ?? '', code: '' },
    {
      // The code is passed on only for a stored address, as its field isn't on the screen
      // otherwise.
      validate: entered => validateEmail(entered.email, isStored(entered.email) ? entered.code : undefined),
      tell,
      send: entered =>
        isStored(entered.email)
          ? submitVerifyEmail(entered.email, entered.code, () => setDone('verified'))
          : submitUpdateEmail(entered.email, () => {
              // Clears the code, as a new one is mailed to the new address.
              setSaved({ code: '' });
              setDone('updated');
            }),
    },
  );
  // Worked out on each render from the typed text: editing the stored address hides the code
  // field, and typing it back brings the field and the verify button back.
  const verifying = isStored(email);
  const resend = () => {
    // Resending doesn't go through submit, so the address is checked here, and without a code, as
    // the user is just asking for one.
    const refusal = validateEmail(email);
    if (refusal) tell(refusal);
    else dispatch(resendEmailCode(email, () => setDone('resent')));
  };

  return (
    <ChangeScreen
      slice={EmailSlice}
      title={texts.title}
      buttonLabel={verifying ? texts.buttons.verify : texts.buttons.update}
      onSubmit={() => submit()}
      success={done && texts.messages[done]}
      onSuccessRead={done === 'verified' ? undefined : () => setDone(undefined)}
    >
      <AppTextInput
        label="EMAIL"
        inputProps={{
          value: email,
          onChangeText: typed => change({ email: typed }),
          placeholder: texts.email,
          ...takenAsTyped,
          keyboardType: 'email-address',
          returnKeyType: 'next',
        }}
      />
      {verifying && (
        <>
          <AppTextInput
            label={texts.code.toUpperCase()}
            inputProps={{
              value: code,
              onChangeText: typed => change({ code: typed }),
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
