/*
 * Edits the user's phone number, starting from the one in the store. A valid number is dispatched
 * to the saga, which saves it, updates the user and then calls back, and that turns on the success
 * message.
 */
import { useState } from 'react';

import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';

import { showUpdatePhoneError, submitUpdatePhone } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { validatePhone } from '../refusals';
import { PhoneSlice } from '../slice';

export default function ChangePhone() {
  // Undefined if no number is stored; the form then starts with an empty text.
  const { phoneNumber } = useUser();
  const [updated, setUpdated] = useState(false);
  const texts = Strings.screens.profile;

  const {
    value: { phone },
    change,
    submit,
  } = useForm(
    { phone: phoneNumber ?? '' },
    {
      // Trimmed here and again in send, since the form keeps the text as typed: ' 0900 ' is
      // checked as '0900', and what is sent is the same text that was checked.
      validate: value => validatePhone(value.phone.trim()),
      tell: refusal => dispatch(showUpdatePhoneError(500, refusal)),
      send: value => submitUpdatePhone(value.phone.trim(), () => setUpdated(true)),
    },
  );

  return (
    <ChangeScreen
      slice={PhoneSlice}
      title={texts.updatePhone}
      onSubmit={() => submit()}
      success={updated && texts.messages.updatePhoneSuccess}
    >
      <AppTextInput
        label={texts.phoneNumber.toUpperCase()}
        inputProps={{
          value: phone,
          onChangeText: text => change({ phone: text }),
          placeholder: texts.phoneNumber,
          keyboardType: 'phone-pad',
          autoCapitalize: 'none',
          returnKeyType: 'done',
          onSubmitEditing: () => submit(),
        }}
      />
    </ChangeScreen>
  );
}
