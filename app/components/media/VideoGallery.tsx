import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppMetrics, screenWidth, widthShare } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { type FileMedia, MediaViewer } from './MediaViewer';
import { VideoThumbnail } from './VideoThumbnail';

interface Props {
  videos: readonly { id: number; urlVideo: string }[];
}

/** Videos as tiles, up to three in a row. A tap plays one over the whole screen. */
export function VideoGallery({ videos }: Props) {
  const [played, setPlayed] = useState<FileMedia | null>(null);
  if (!videos.length) return null;
  const size = [styles.whole, styles.half][videos.length - 1] ?? styles.third;
  return (
    <View style={styles.rows}>
      {videos.map(({ id, urlVideo }, index) => {
        const uri = fileUrl(urlVideo);
        return (
          <TouchableOpacity
            key={id}
            activeOpacity={1}
            onPress={() => setPlayed({ uri, type: 'video' })}
            role="button"
            aria-label={`Video ${index + 1}`}
          >
            <VideoThumbnail video={{ uri }} small={size === styles.third} style={size} />
          </TouchableOpacity>
        );
      })}
      <MediaViewer fileMedia={played} onClose={setPlayed} />
    </View>
  );
}

const side = screenWidth / 2 - AppMetrics.padding;

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', marginTop: AppMetrics.padding },
  whole: { height: 2 * side, width: 2 * side },
  half: { height: side, width: side },
  // Rounded up, three of them wouldn't fit.
  third: { height: widthShare(20), width: Math.floor((2 * side) / 3) },
});
