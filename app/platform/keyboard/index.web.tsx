import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';

import { InForm } from './inForm';

/** Browsers keep the field being edited above the keyboard by themselves. */
export const FormScrollView = (props: ScrollViewProps) => (
  <InForm value>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
  </InForm>
);

export const AboveKeyboard = ({ pointerEvents, children }: Pick<ViewProps, 'pointerEvents' | 'children'>) => (
  <View style={styles.fill} pointerEvents={pointerEvents}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
