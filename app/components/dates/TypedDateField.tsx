import type { StyleProp, ViewStyle } from 'react-native';

import { AppTextInput } from '../inputs/AppTextInput';
import { typedDate } from './typedDate';

interface Props {
  label: string;
  /** Text typed so far; `readTypedDate` turns it into a day. */
  value: string;
  onChange: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** For days long past, such as birthdays: typing one is quicker than turning decades of a calendar. */
export const TypedDateField = ({ label, value, onChange, style }: Props) => (
  <AppTextInput
    label={label}
    style={style}
    inputProps={{
      value,
      onChangeText: text => onChange(typedDate(value, text)),
      placeholder: 'ngày/tháng/năm',
      keyboardType: 'number-pad',
    }}
  />
);
