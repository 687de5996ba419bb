/*
 * Asks for a text in a bottom sheet, typed or picked from frequent entries. `TextSheet` handles
 * the frame and passes the rest to `Field`, which holds the draft until the user confirms it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { AppTextInput } from '@/components/inputs/inputs';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { scaleSize } from '@/theme';

interface Props {
  visible: boolean;
  title: string;
  placeholder: string;
  /** What is there already. */
  text?: string;
  /** Frequent errors; one tap puts them in. */
  offers?: string[];
  button: string;
  /**
   * Receives the draft as it stands, untrimmed and possibly empty. The sheet doesn't call
   * `onClose` afterwards; closing is up to the caller.
   */
  onSave: (text: string) => void;
  onClose: () => void;
}

/** Asks for one text. */
export const TextSheet = ({ visible, title, onClose, ...field }: Props) => (
  <BottomSheet visible={visible} title={title} onClose={onClose}>
    <Field {...field} />
  </BottomSheet>
);

function Field({
  placeholder,
  text: first = '',
  offers = [],
  button,
  onSave,
}: Omit<Props, 'visible' | 'title' | 'onClose'>) {
  // `first` only seeds the draft: a `text` prop that changes while the field is mounted doesn't
  // overwrite what the user typed.
  const [text, setText] = useState(first);
  return (
    <View style={styles.sheet}>
      <ChoiceChips
        label="Lỗi thường gặp"
        entries={offers.map(offer => ({ id: offer, name: offer }))}
        isChosen={offer => offer === text}
        onPress={offer => {
          // The input focuses itself, so its keyboard is open when a chip is tapped. The offer
          // replaces the whole draft but isn't saved yet.
          Keyboard.dismiss();
          setText(offer);
        }}
      />
      <AppTextInput
        inputProps={{
          value: text,
          onChangeText: setText,
          placeholder,
          autoFocus: true,
          autoCorrect: false,
          onSubmitEditing: () => onSave(text),
        }}
      />
      <AppButton label={button} onPress={() => onSave(text)} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: scaleSize(14) } });
