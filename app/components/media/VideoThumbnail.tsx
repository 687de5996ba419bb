import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppImages } from '@/config/AppImages';
import { Video, type VideoHandle } from '@/platform/video';
import { AppColors, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

interface Props {
  video: { uri: string };
  style?: StyleProp<ViewStyle>;
}

/** The first picture of a video under a play mark; it plays in the viewer. */
export function VideoThumbnail({ video, style }: Props) {
  const player = useRef<VideoHandle>(null);
  return (
    <View style={[styles.frame, style]}>
      <Video
        ref={player}
        source={{ uri: video.uri }}
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
        poster={AppImages.posterVideoAndroid}
        paused
        muted
        onLoad={() => player.current?.seek(0)}
      />
      <View style={styles.mark}>
        <Icon name="play" size={scaleSize(26)} color={AppColors.black} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: AppColors.primary,
    borderColor: AppColors.lineDivider,
    borderWidth: StyleSheet.hairlineWidth,
    height: scaleSize(300),
    justifyContent: 'center',
    overflow: 'hidden',
    width: '100%',
  },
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
});
