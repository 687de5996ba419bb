import { type PropsWithChildren, useEffect } from 'react';
import {
  ImageBackground,
  type ImageSourcePropType,
  Keyboard,
  Platform,
  StyleSheet,
  View,
} from 'react-native';

import { onBackPress } from '@/platform/back';

interface Props extends PropsWithChildren {
  picture: ImageSourcePropType;
  label: string;
}

/** What a `Cover` can lie over: then neither keyboard nor screen reader gets there either. */
export const Underneath = ({ covered, children }: PropsWithChildren<{ covered: boolean }>) => (
  // Not collapsable: phones would rebuild all that lies in it whenever it is covered.
  <View style={[styles.underneath, covered && unreachable]} aria-hidden={covered} collapsable={false}>
    {children}
  </View>
);

/** A picture over the whole app. What lies under it gets no touch, no typing and no back key. */
export function Cover({ picture, label, children }: Props) {
  useEffect(() => {
    Keyboard.dismiss();
    return onBackPress(() => {});
  }, []);
  return (
    <ImageBackground
      source={picture}
      style={styles.cover}
      imageStyle={styles.picture}
      role="alertdialog"
      aria-label={label}
    >
      {children}
    </ImageBackground>
  );
}

/** Browsers alone know this style, and need it: their keyboard goes wherever something is drawn. */
const unreachable = Platform.OS === 'web' && ({ visibility: 'hidden' } as object);

const styles = StyleSheet.create({
  underneath: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { height: '100%', width: '100%' },
});
