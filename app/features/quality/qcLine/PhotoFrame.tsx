import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

interface Props {
  /** On the phone or on the server. */
  uri: string | null | undefined;
  label: string;
  onPress?: () => void;
}

/** A garment's photo, whole; grey where there is none. */
export const PhotoFrame = ({ uri, label, onPress }: Props) => (
  <TouchableOpacity disabled={!onPress} onPress={onPress} role={onPress && 'button'} aria-label={label}>
    {uri ? (
      <Image source={{ uri: fileUrl(uri) }} style={styles.frame} resizeMode="contain" resizeMethod="resize" />
    ) : (
      <View style={styles.frame} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  frame: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(8),
    height: scaleSize(150),
    width: scaleSize(115),
  },
});
