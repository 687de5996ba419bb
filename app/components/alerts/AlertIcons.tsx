import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

// Drawn with plain views: a drawing library would delay the app's start, which needs these icons for error
// dialogs.
export const AlertCheckIcon = () => <View style={styles.check} />;

export const AlertCrossIcon = () => (
  <>
    <View style={[styles.stroke, styles.falling]} />
    <View style={[styles.stroke, styles.rising]} />
  </>
);

export const AlertExclamationIcon = () => (
  <View style={styles.exclamation}>
    <View style={[styles.stroke, styles.mark]} />
    <View style={[styles.stroke, styles.point]} />
  </View>
);

const WIDTH = scaleSize(2);

const styles = StyleSheet.create({
  // The check mark consists of two borders of a rotated box.
  check: {
    borderBottomWidth: WIDTH,
    borderColor: AppColors.white,
    borderRightWidth: WIDTH,
    height: scaleSize(14),
    marginBottom: scaleSize(4),
    transform: [{ rotate: '45deg' }],
    width: scaleSize(8),
  },
  stroke: { backgroundColor: AppColors.white, borderRadius: 1, height: scaleSize(16), width: WIDTH },
  falling: { position: 'absolute', transform: [{ rotate: '-45deg' }] },
  rising: { position: 'absolute', transform: [{ rotate: '45deg' }] },
  exclamation: { gap: WIDTH },
  mark: { height: scaleSize(10) },
  point: { height: WIDTH * 1.2 },
});
