import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

import { AppColors } from '@/theme';

import { FetchedImage } from './FetchedImage';

/** Picture whose height follows from its width, so that all of it is shown. */
export function WholePicture({ uri, style }: { uri: string; style?: StyleProp<ImageStyle> }) {
  const [aspectRatio, setAspectRatio] = useState(4 / 3);
  return (
    <FetchedImage
      source={{ uri }}
      style={[styles.picture, { aspectRatio }, style]}
      resizeMethod="resize"
      onLoad={({ nativeEvent: { source } }) => {
        if (source?.width && source.height) setAspectRatio(source.width / source.height);
      }}
    />
  );
}

const styles = StyleSheet.create({ picture: { backgroundColor: AppColors.grey1, width: '100%' } });
