import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { clock } from '../video/rules';
import { useVideoCover } from './useVideoCover';

interface Props {
  video: { uri: string };
  /** For several in a row: a smaller play mark leaves room for the length of the video. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The first picture of a video with a play mark and its length; it plays in the viewer. */
export function VideoThumbnail({ video, small = false, style }: Props) {
  const cover = useVideoCover(video.uri);
  return (
    <View style={[styles.frame, style]}>
      {cover ? (
        <Image source={{ uri: cover.uri }} style={StyleSheet.absoluteFill} resizeMethod="resize" />
      ) : (
        <View style={styles.film}>
          <Icon name="film" size={scaleSize(110)} color={AppColors.white} />
        </View>
      )}
      <View style={[styles.mark, small && styles.smallMark]}>
        <Icon name="play" size={scaleSize(small ? 16 : 26)} color={AppColors.black} />
      </View>
      {!!cover?.duration && (
        <Text style={[styles.length, small && styles.smallLength]}>{clock(cover.duration)}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    borderColor: AppColors.lineDivider,
    borderWidth: StyleSheet.hairlineWidth,
    height: scaleSize(300),
    justifyContent: 'center',
    overflow: 'hidden',
    width: '100%',
  },
  film: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(25),
    height: scaleSize(50),
    justifyContent: 'center',
    opacity: 0.9,
    paddingLeft: scaleSize(4),
    width: scaleSize(50),
  },
  smallMark: { height: scaleSize(30), width: scaleSize(30) },
  length: {
    ...font(12, 'medium', AppColors.white),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    borderRadius: scaleSize(4),
    bottom: scaleSize(8),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(6),
    paddingVertical: scaleSize(2),
    position: 'absolute',
    right: scaleSize(8),
  },
  smallLength: { bottom: 0, right: 0 },
});
