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

/** Content that a `Cover` can lie over: it then can't be reached by keyboard or screen reader either. */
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

/** Needed in browsers, where the keyboard reaches everything that is visible; phones don't know this style. */
const unreachable = Platform.OS === 'web' && ({ visibility: 'hidden' } as object);

const styles = StyleSheet.create({
  underneath: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { height: '100%', width: '100%' },
});
