/*
 * Lets the user change the phone number, starting from the one on record. The trimmed entry is
 * checked first; a refusal is shown through the phone slice and ends the attempt, while an
 * accepted number goes to the saga, whose answer turns on the success message.
 */
import { useState } from 'react';

import { AppTextInput } from '@/components/inputs/inputs';
import { Strings } from '@/i18n';
import { dispatch, useUser } from '@/store/hooks';

import { showUpdatePhoneError, submitUpdatePhone } from '../actions';
import { ChangeScreen } from '../ChangeScreen';
import { refusePhone } from '../refusals';
import { PhoneSlice } from '../slice';

export default function ChangePhone() {
  const { phoneNumber } = useUser();
  // The number on record is just the initial value: if the user in the store changes later, the
  // entry stays as it is.
  const [phone, setPhone] = useState(phoneNumber ?? '');
  const [updated, setUpdated] = useState(false);
  const texts = Strings.screens.profile;

  const submit = () => {
    // Check and request must see the same text: " 0123 " is judged and sent as "0123".
    const asked = phone.trim();
    const refusal = refusePhone(asked);
    if (refusal) return void dispatch(showUpdatePhoneError(500, refusal));
    dispatch(submitUpdatePhone(asked, () => setUpdated(true)));
  };

  return (
    <ChangeScreen
      slice={PhoneSlice}
      title={texts.updatePhone}
      onSubmit={submit}
      success={updated && texts.messages.updatePhoneSuccess}
    >
      <AppTextInput
        label={texts.phoneNumber.toUpperCase()}
        inputProps={{
          value: phone,
          onChangeText: setPhone,
          placeholder: texts.phoneNumber,
          keyboardType: 'phone-pad',
          autoCapitalize: 'none',
          returnKeyType: 'done',
          onSubmitEditing: submit,
        }}
      />
    </ChangeScreen>
  );
}
