import { createContext, type PropsWithChildren, use, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { useConfirmClose } from '../unsaved/unsavedTracker';

/** How far down a finger has pulled the layer. */
export const PulledContext = createContext(new Animated.Value(0));

/** A finger has to move this far before it pulls: a tap on a button in the head slips by less. */
const SLIP = 8;
const FAR = scaleSize(80);
/** Points per millisecond. */
const FAST = 0.5;

/**
 * Head of a sheet. If users may close the sheet, the head has a handle: pulling it down closes the sheet, after
 * the usual question about unsaved input.
 */
export const PullHead = ({ onClose, children }: PropsWithChildren<{ onClose: (() => void) | undefined }>) =>
  onClose ? <Pullable onClose={onClose}>{children}</Pullable> : <View style={styles.head}>{children}</View>;

function Pullable({ onClose, children }: PropsWithChildren<{ onClose: () => void }>) {
  const pulled = use(PulledContext);
  const askFirst = useConfirmClose();
  const close = useRef(() => {});
  useEffect(() => {
    close.current = () => askFirst(onClose);
  });
  const [{ panHandlers }] = useState(() => {
    // If the sheet closes, it stops this animation and slides out from where it is.
    const goBack = () =>
      Animated.timing(pulled, { toValue: 0, duration: 200, useNativeDriver: nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > SLIP && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => pulled.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        goBack();
        if (dy > FAR || (dy > 0 && vy > FAST)) close.current();
      },
      onPanResponderTerminate: goBack,
    });
  });
  return (
    <View style={[styles.head, inBrowser]} {...panHandlers}>
      <View style={styles.handle} />
      {children}
    </View>
  );
}

/** Else a browser reloads the page when it is pulled down. */
const inBrowser = Platform.OS === 'web' && ({ touchAction: 'none' } as object);

const styles = StyleSheet.create({
  head: { minHeight: scaleSize(32), paddingTop: AppMetrics.padding },
  handle: {
    alignSelf: 'center',
    backgroundColor: AppColors.lightGrey,
    borderRadius: scaleSize(2),
    height: scaleSize(4),
    position: 'absolute',
    top: scaleSize(8),
    width: scaleSize(40),
  },
});
