import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

/** Browsers keep the field being edited above the keyboard by themselves. */
export const FormScrollView = (props: ScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);

export const AboveKeyboard = ({ children }: PropsWithChildren) => <View style={styles.fill}>{children}</View>;

const styles = StyleSheet.create({ fill: { flex: 1 } });
