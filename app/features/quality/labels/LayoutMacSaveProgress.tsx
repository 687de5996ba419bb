/*
 * Shows how far the saving of a session's photos has come, and what the user can do about it.
 * Everything is derived from the props, without state of its own: `progress` and `sending`
 * together select one of three situations, which are complete, under way and stopped short. The
 * error line and the retry button appear just in the last one. The lower button calls `onClose` in
 * all three, so the layer can be left while photos are still being sent; its caption alone
 * changes.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { UNCONFIRMED } from '@/store/outcomes';
import { AppColors, font, scaleSize, widthShare } from '@/theme';

interface Props {
  visible: boolean;
  /** 0 to 1; 1 means that everything is saved. */
  progress: number;
  /**
   * Number of photos still to save; it is shown when sending has stopped and `mayBeStored` is
   * false.
   */
  left: number;
  /**
   * Replaces the count by the `UNCONFIRMED` text, as an exact number of unsaved photos would then
   * claim too much.
   */
  mayBeStored: boolean;
  sending: boolean;
  onRetry: () => void;
  onClose: () => void;
}

/** How much of a session is stored. */
export const LayoutMacSaveProgress = ({
  visible,
  progress,
  left,
  mayBeStored,
  sending,
  onRetry,
  onClose,
}: Props) => {
  // At 0.6 with `sending` false this is true, and the bar stands at 60%. During a retry it turns
  // false again, which hides the retry button.
  const failed = progress < 1 && !sending;
  return (
    <ModalLayer visible={visible} fade label="Lưu ảnh" style={styles.place}>
      <View style={styles.card}>
        <View style={styles.bar} role="progressbar" aria-valuenow={Math.round(progress * 100)}>
          <View style={[styles.done, { width: `${progress * 100}%` }]} />
        </View>
        {failed && (
          <Text style={styles.failed}>{mayBeStored ? UNCONFIRMED : `Còn ${left} ảnh chưa lưu được`}</Text>
        )}
        {failed && <AppButton label="Gửi lại" onPress={onRetry} style={styles.retry} />}
        <TouchableOpacity onPress={onClose} hitSlop={10} style={styles.touch} role="button">
          <Text style={styles.text}>
            {progress === 1 ? 'Hoàn thành => Ấn kết thúc' : failed ? 'Để sau' : 'Đang lưu ảnh'}
          </Text>
        </TouchableOpacity>
      </View>
    </ModalLayer>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(12),
    gap: scaleSize(14),
    padding: widthShare(5),
  },
  bar: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(5),
    height: scaleSize(10),
    overflow: 'hidden',
    width: widthShare(80),
  },
  done: { backgroundColor: AppColors.success, height: '100%' },
  failed: font(14, 'regular', AppColors.danger),
  retry: { width: widthShare(50) },
  touch: { justifyContent: 'center', minHeight: scaleSize(40) },
  text: { ...font(15, 'medium600', AppColors.secondary2), textDecorationLine: 'underline' },
});
