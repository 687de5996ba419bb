import { type Ref, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';

/**
 * A scrolling form that keeps the field being edited above the keyboard. iOS does so when told; on Android the
 * keyboard lies over the app, which has to make room itself.
 */
export function FormScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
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
        enabled={Platform.OS === 'android'}
        behavior="padding"
        keyboardVerticalOffset={top}
      >
        <ScrollView automaticallyAdjustKeyboardInsets {...props} />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
