import { type PropsWithChildren, useEffect } from 'react';
import { ImageBackground, type ImageSourcePropType, Keyboard, StyleSheet } from 'react-native';

import { onBackPress } from '@/platform/back';

interface Props extends PropsWithChildren {
  picture: ImageSourcePropType;
  label: string;
  zIndex?: number;
}

/** A picture over the whole app. What lies under it gets no touch, no typing and no back key. */
export function Cover({ picture, label, zIndex, children }: Props) {
  useEffect(() => {
    Keyboard.dismiss();
    return onBackPress(() => {});
  }, []);
  return (
    <ImageBackground
      source={picture}
      style={[styles.cover, { zIndex }]}
      imageStyle={styles.picture}
      role="alertdialog"
      aria-label={label}
    >
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { height: '100%', width: '100%' },
});
