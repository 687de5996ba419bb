import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

import { InForm } from './inForm';

/** Browsers keep the field being edited above the keyboard by themselves. */
export const FormScrollView = (props: ScrollViewProps) => (
  <InForm value>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </InForm>
);

export const AboveKeyboard = ({ children }: PropsWithChildren) => <View style={styles.fill}>{children}</View>;

const styles = StyleSheet.create({ fill: { flex: 1 } });
