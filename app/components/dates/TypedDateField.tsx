import type { StyleProp, ViewStyle } from 'react-native';

import { AppTextInput } from '../inputs/inputs';

interface Props {
  label: string;
  /** "DD/MM/YYYY", or as much of it as has been typed. */
  value: string;
  onChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Puts the strokes between the digits of a day. */
export function typedDate(text: string): string {
  const [, day, month, year] = /^(\d{0,2})(\d{0,2})(\d{0,4})/.exec(text.replace(/\D/g, ''))!;
  return [day, month, year].filter(Boolean).join('/');
}

/** For days long past, such as birthdays: typing one is quicker than turning decades of a calendar. */
export const TypedDateField = ({ label, value, onChange, style }: Props) => (
  <AppTextInput
    label={label}
    style={style}
    inputProps={{
      value,
      onChangeText: text => onChange(typedDate(text)),
      placeholder: 'ngày/tháng/năm',
      keyboardType: 'number-pad',
      maxLength: 10,
    }}
  />
);
