import { memo, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppImages } from '@/config/AppImages';
import { AppColors, font, scaleSize, screenWidth } from '@/theme';

import { FetchedImage } from './FetchedImage';
import { imageCells } from './imageCells';
import { VideoThumbnail } from './VideoThumbnail';

interface Source {
  uri: string;
  /** "image", or anything else for a video. */
  type: string;
}

interface Props {
  source: readonly Source[];
  width?: number;
  height?: number;
  onPressImage: (source: Source) => void;
}

/** Up to five pictures and videos in one frame; the last one tells how many more there are. */
export const ImageGrid = memo(function ImageGrid({
  source,
  width = screenWidth,
  height = scaleSize(340),
  onPressImage,
}: Props) {
  const cells = imageCells(source.length, width, height);
  const more = source.length - cells.length;
  return (
    <View style={{ height, width }}>
      {cells.map((cell, index) => (
        <TouchableOpacity
          key={index}
          style={[styles.cell, cell]}
          activeOpacity={0.8}
          onPress={() => onPressImage(source[index])}
          role="button"
          aria-label={`${source[index].type === 'image' ? 'Ảnh' : 'Video'} ${index + 1}`}
        >
          <MediaCell source={source[index]} />
          {more > 0 && index === cells.length - 1 && (
            <View style={styles.more}>
              <Text style={styles.count}>+{more}</Text>
            </View>
          )}
        </TouchableOpacity>
      ))}
    </View>
  );
});

function MediaCell({ source: { uri, type } }: { source: Source }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (type !== 'image') return <VideoThumbnail video={{ uri }} style={styles.video} />;
  return (
    <View style={styles.picture}>
      {state !== 'loaded' && (
        <Image source={AppImages.empty_image} style={styles.empty} resizeMode="contain" />
      )}
      {state === 'loading' && <ActivityIndicator color={AppColors.grey} style={StyleSheet.absoluteFill} />}
      <FetchedImage
        source={{ uri }}
        style={StyleSheet.absoluteFill}
        resizeMethod="resize"
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { borderColor: AppColors.white, borderWidth: 1, position: 'absolute' },
  picture: { alignItems: 'center', backgroundColor: '#e9eef1', flex: 1, justifyContent: 'center' },
  empty: { height: scaleSize(60), width: scaleSize(60) },
  video: { borderWidth: 0, flex: 1, height: undefined },
  more: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    justifyContent: 'center',
  },
  count: font(40, 'regular', AppColors.white),
});
