import { type PropsWithChildren, type Ref, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';

import { InForm } from './inForm';

interface AboveKeyboardProps extends PropsWithChildren {
  /** Off where something inside makes room by itself. */
  enabled?: boolean;
}

/** Gives up the room that the keyboard takes: what stands at its lower edge stays in view. */
export function AboveKeyboard({ enabled, children }: AboveKeyboardProps) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={frame}
      style={styles.fill}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        style={styles.fill}
        enabled={enabled}
        behavior="padding"
        keyboardVerticalOffset={top}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

/**
 * A scrolling form that keeps the field being edited above the keyboard. iOS does so when told; on Android the
 * keyboard lies over the app, which has to make room itself. While it is open one tap presses a button all the same.
 */
export const FormScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <AboveKeyboard enabled={Platform.OS === 'android'}>
    <InForm value>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
    </InForm>
  </AboveKeyboard>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
