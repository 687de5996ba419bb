import { memo, useId } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { AppColors, scaleSize, widthShare } from '@/theme';

import { ModalLayer } from '../layers/ModalLayer';
import { useOpenLayer } from '../layers/openLayers';

interface Props {
  show?: boolean;
  /** Over the whole window; also keeps the back key from leaving. */
  modal?: boolean;
  noOverlay?: boolean;
  spinner?: boolean;
  /** For the root's own indicator, which lies above everything else. */
  inPlace?: boolean;
  /** Called for each tap that the overlay keeps from the screen; not if it is `modal`. */
  onBlockedTap?: () => void;
}

const dark = 'rgba(0, 0, 0, 0.3)';

export const LoadingOverlay = memo(function LoadingOverlay({
  show = false,
  modal,
  noOverlay,
  spinner,
  inPlace,
  onBlockedTap,
}: Props) {
  useOpenLayer(useId(), show && !modal, false);
  const sign = spinner ? (
    <ActivityIndicator color={AppColors.orangeMVA} size={scaleSize(30)} />
  ) : (
    <Image source={require('@/assets/images/loader.gif')} style={styles.loader} />
  );
  if (modal) {
    return (
      <ModalLayer visible={show} dim={0.3} slide={1} inPlace={inPlace} style={styles.centre} label="Đang tải">
        {sign}
      </ModalLayer>
    );
  }
  if (!show) return null;
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.centre, styles.over, !noOverlay && { backgroundColor: dark }]}
      role="progressbar"
      aria-label="Đang tải"
      onTouchStart={onBlockedTap}
    >
      {spinner ? sign : <View style={styles.box}>{sign}</View>}
    </View>
  );
});

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  over: { zIndex: 10 },
  loader: { height: widthShare(15), width: widthShare(15) },
  box: { backgroundColor: 'rgba(255, 255, 255, 0.9)', borderRadius: scaleSize(8), padding: scaleSize(8) },
});
