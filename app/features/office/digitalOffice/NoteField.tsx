/*
 * Gives AppTextInput a fixed label and a tall, growing field; the caller's props come after the
 * default style, so a style among them replaces styles.input as a whole.
 */
import { StyleSheet, type TextInputProps } from 'react-native';

import { AppTextInput } from '@/components/inputs/AppTextInput';
import { scaleSize } from '@/theme';

/** What the user has to say about a decision. */
export const NoteField = (props: TextInputProps) => (
  <AppTextInput label="Ghi chú" grows style={styles.field} inputProps={{ style: styles.input, ...props }} />
);

/**
 * On Android, textAlignVertical keeps a short note at the top of the tall field.
 */
const styles = StyleSheet.create({
  field: { marginTop: scaleSize(12) },
  input: {
    minHeight: scaleSize(120),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
    textAlignVertical: 'top',
  },
});
