import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

// Drawn by hand: a library for drawings would delay the start, which has a dialog for what goes wrong.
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
  // Two sides of a box that stands on its corner.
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
