import { Image, StyleSheet, View } from 'react-native';

import { AppImages } from '@/config/AppImages';

/** Covers the app, and takes every touch, while the back end is under maintenance. */
export function ServerUpdatingOverlay({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <View style={styles.overlay} role="alertdialog" aria-label="Hệ thống đang bảo trì">
      <Image source={AppImages.updateServer} style={styles.picture} resizeMode="cover" />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 99 },
  picture: { height: '100%', width: '100%' },
});
