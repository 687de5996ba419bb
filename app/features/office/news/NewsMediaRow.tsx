/*
 * Draws a sound or a video of the news list, with its heading below. A sound gets a player on the
 * `Sound` that the list keeps, so it doesn't end with this row. A video gets a muted preview that
 * takes no touches; a touchable layer covers it, and a tap sends the address to the list for the
 * large viewer.
 */
import type { ComponentProps, Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AudioPlayer } from '@/components/audio/AudioPlayer';
import type { Sound } from '@/components/audio/Sound';
import { Icon } from '@/components/icons/Icon';
import { VideoPlayerCustom, type VideoPlayerHandle } from '@/components/video/VideoPlayerCustom';
import { AppColors, AppMetrics, scaleSize, widthShare } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { NewsHeading } from './NewsHeading';
import type { NewsItem } from './types';

interface Props {
  /**
   * Whatever isn't `audio` is drawn as a video, so the list has to sort out other types first.
   */
  data: NewsItem;
  /**
   * Called on each render of a sound, so it must return the same object for the same id; a new one
   * would part the player from the sound that is playing.
   */
  soundOf: (id: number) => Sound;
  /**
   * Typed from the player's own prop, so that the two signatures stay alike.
   */
  getAudioUrl: ComponentProps<typeof AudioPlayer>['onClickPlay'];
  /** The small player, which the list starts and stops. */
  videoRef: Ref<VideoPlayerHandle>;
  onOpenVideo: (uri: string) => void;
}

/** A programme to hear or a video to see, in the news list. */
export function NewsMediaRow({ data, soundOf, getAudioUrl, videoRef, onOpenVideo }: Props) {
  // Despite the field's name, this is the address of the video itself, which both the preview and
  // the viewer get as their source. A sound doesn't use it.
  const uri = fileUrl(data.coverImage);
  return (
    <View style={styles.row}>
      {data.type === 'audio' ? (
        <>
          <Icon
            name="radio-outline"
            size={widthShare(12)}
            color={AppColors.secondary2}
            style={styles.radio}
          />
          <AudioPlayer sound={soundOf(data.id)} data={{ id: data.id }} onClickPlay={getAudioUrl} />
        </>
      ) : (
        <View>
          <VideoPlayerCustom
            ref={videoRef}
            source={{ uri }}
            style={styles.video}
            resizeMode="cover"
            pointerEvents="none"
            showOnStart={false}
            controlTimeout={5000}
            paused
            muted
          />
          <TouchableOpacity
            style={StyleSheet.absoluteFill}
            activeOpacity={1}
            onPress={() => onOpenVideo(uri)}
            role="button"
            aria-label={`Xem video ${data.tieuDe}`}
          />
        </View>
      )}
      <View style={styles.heading}>
        <NewsHeading item={data} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: AppColors.white },
  radio: { alignSelf: 'center', marginTop: scaleSize(10) },
  video: { height: widthShare(55), width: '100%' },
  heading: {
    paddingBottom: scaleSize(5),
    paddingHorizontal: AppMetrics.padding,
    paddingTop: AppMetrics.padding,
  },
});
