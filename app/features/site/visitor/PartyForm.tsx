/*
 * Edits the four texts of a visiting party and hands them to the `send` of the screen that uses
 * it, for a new party as well as an existing one. The inputs form a chain: the keyboard's action
 * key moves from full name to short name, phone and email, and submits from the last. After
 * success the server's message is shown first, then the screen closes.
 */
import type { TextInputProps } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { movesOnTo, takenAsTyped, useInputRef } from '@/components/inputs/typing';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import type { AppAction } from '@/store/createReducer';
import { commonStyles } from '@/theme';

import { CustomerSlice } from './slice';
import type { CustomerCategoryItem } from './types';

/**
 * The id is left out because the user can't edit it; a caller that updates a party has to supply
 * it itself.
 */
type Texts = Omit<CustomerCategoryItem, 'id_Khach'>;

interface Props {
  title: string;
  /** Text of the button. */
  label: string;
  /**
   * Left out for a new party: the form then starts from `none`, with four empty strings.
   */
  texts?: Texts;
  send: (
    texts: Texts,
    onSuccess: (reply: { code?: string; message?: string }) => void,
    known: readonly Texts[],
  ) => AppAction;
}

const none: Texts = { tenDonVi: '', tenVietTat: '', soDienThoai: '', email: '' };

/** Form for a visiting party. No field is required here: the back end checks the input. */
export function PartyForm({ title, label, texts = none, send }: Props) {
  const leave = useCloseScreen();
  // `known` is passed through untouched, so that an update can merge the input with changes made
  // meanwhile.
  const { value, change, sending, submit } = useForm(texts, {
    send: (entered, _, known) => send(entered, reply => void showServerMessage(reply).then(leave), known),
  });
  // These are hook calls, so their number and order must stay the same on every render.
  const [short, phone, email] = [useInputRef(), useInputRef(), useInputRef()];
  // Shared props come first in each input; what is spread or written after them wins, as the email
  // field's own placeholder does over '...'.
  const field = (name: keyof Texts): TextInputProps => ({
    value: value[name],
    onChangeText: text => change({ [name]: text }),
    placeholder: '...',
    autoCorrect: false,
  });
  return (
    <FeatureScreen slice={CustomerSlice} title={title}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <AppTextInput
          label="Tên đầy đủ:"
          inputProps={{ ...field('tenDonVi'), ...movesOnTo(short), autoFocus: true }}
        />
        <AppTextInput
          ref={short}
          label="Tên viết tắt:"
          inputProps={{ ...field('tenVietTat'), ...movesOnTo(phone) }}
        />
        <AppTextInput
          ref={phone}
          label="Số điện thoại:"
          inputProps={{ ...field('soDienThoai'), ...movesOnTo(email), keyboardType: 'phone-pad' }}
        />
        <AppTextInput
          ref={email}
          label="Địa chỉ email:"
          inputProps={{
            ...field('email'),
            ...takenAsTyped,
            placeholder: '@example.com',
            keyboardType: 'email-address',
            returnKeyType: 'done',
            // The wrapper keeps the keyboard event from reaching `submit` as an argument.
            onSubmitEditing: () => submit(),
          }}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label, disabled: sending, onPress: () => submit() }]} />
    </FeatureScreen>
  );
}
