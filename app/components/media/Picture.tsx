import { useState } from 'react';
import { type ImageProps, StyleSheet, Text, View } from 'react-native';

import { AppColors, font } from '@/theme';

import { LoadingOverlay } from '../screens/LoadingOverlay';
import { FetchedImage } from './FetchedImage';

interface Props extends Pick<ImageProps, 'aria-hidden'> {
  uri: string;
}

/** A picture as large as its place allows, on a dark ground. */
export function Picture({ uri, ...look }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  return (
    <View style={styles.picture}>
      <FetchedImage
        source={{ uri }}
        style={StyleSheet.absoluteFill}
        resizeMode="contain"
        resizeMethod="resize"
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
        accessible
        aria-label="Ảnh"
        {...look}
      />
      <LoadingOverlay show={state === 'loading'} noOverlay spinner />
      {state === 'failed' && <Text style={styles.failed}>Không tải được ảnh</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  failed: font(15, 'regular', AppColors.white),
});
