import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { AppTextInput } from './AppTextInput';
import { takenAsTyped } from './typing';

interface Props {
  value: string;
  /** Gets the code without the blanks around it. */
  onChange: (code: string) => void;
  placeholder: string;
  /** What is spoken in place of the placeholder. */
  label?: string;
  onSubmit?: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Field for typing a code that could also be scanned. Codes can contain spaces, so a space at the end is kept
 * in the field, but only passed on once more text follows.
 */
export function CodeField({ value, onChange, placeholder, label, onSubmit, style }: Props) {
  const [typed, setTyped] = useState('');
  return (
    <AppTextInput
      style={style}
      inputProps={{
        ...takenAsTyped,
        value: typed.trim() === value ? typed : value,
        placeholder,
        'aria-label': label ?? placeholder,
        onChangeText: text => {
          setTyped(text);
          onChange(text.trim());
        },
        ...(onSubmit && {
          returnKeyType: 'search',
          onSubmitEditing: ({ nativeEvent }) => onSubmit(nativeEvent.text.trim()),
        }),
      }}
    />
  );
}
