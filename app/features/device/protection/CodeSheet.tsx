import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped } from '@/components/inputs/typing';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { Strings } from '@/i18n';
import { scaleSize } from '@/theme';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Text of the field. The screen holds it, so that it is still there during the search and after a failure. */
  code: string;
  onChange: (code: string) => void;
  onSearch: (code: string) => void;
}

/** Field for the code of equipment whose label can't be read any more. */
export function CodeSheet({ visible, onClose, code, onChange, onSearch }: Props) {
  const { buttonCancel, buttonSearch } = Strings.common;
  return (
    <BottomSheet visible={visible} onClose={onClose} title="Nhập mã thiết bị">
      <AppTextInput
        style={styles.field}
        inputProps={{
          ...takenAsTyped,
          value: code,
          onChangeText: onChange,
          onSubmitEditing: ({ nativeEvent }) => onSearch(nativeEvent.text),
          placeholder: 'Mã thiết bị',
          returnKeyType: 'search',
          autoFocus: true,
        }}
      />
      <ButtonBar
        buttons={[
          {
            label: buttonCancel,
            role: 'other',
            onPress: () => {
              onChange('');
              onClose();
            },
          },
          { label: buttonSearch, disabled: !code.trim(), onPress: () => onSearch(code) },
        ]}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: scaleSize(14) } });
