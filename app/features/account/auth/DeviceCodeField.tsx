import { StyleSheet, Text, type TextInputProps, TouchableOpacity } from 'react-native';

import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped, type useInputRef } from '@/components/inputs/typing';
import { AppColors, font, scaleSize } from '@/theme';

import { DeviceNotRegisteredSheet } from './DeviceNotRegisteredSheet';

interface Props extends TextInputProps {
  ref: ReturnType<typeof useInputRef>;
  isRejected: boolean;
  guideOpen: boolean;
  onGuide: (open: boolean) => void;
}

/** The code that a new phone needs from the one that is signed in, with the guide to it. */
export const DeviceCodeField = ({ ref, isRejected, guideOpen, onGuide, ...input }: Props) => (
  <>
    <AppTextInput
      style={styles.field}
      inputProps={{ ref, placeholder: 'Mã xác nhận đăng nhập', ...takenAsTyped, ...input }}
    />
    <TouchableOpacity onPress={() => onGuide(true)} role="button">
      <Text style={styles.guide}>Hướng dẫn đăng nhập</Text>
    </TouchableOpacity>
    <DeviceNotRegisteredSheet
      visible={guideOpen}
      codeRejected={isRejected}
      onClose={() => {
        onGuide(false);
        // Waits for a frame, as the closing sheet returns the focus to the element that had it before.
        requestAnimationFrame(() => ref.current?.focus());
      }}
    />
  </>
);

const styles = StyleSheet.create({
  field: { marginBottom: scaleSize(16) },
  guide: {
    ...font(16, 'medium500', AppColors.secondary2),
    marginBottom: scaleSize(20),
    textAlign: 'center',
  },
});
