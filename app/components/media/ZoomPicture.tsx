import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { AppColors, font } from '@/theme';

import { LoadingOverlay } from '../screens/LoadingOverlay';
import { SharpImage } from './SharpImage';
import { ZoomableView } from './ZoomableView';

interface Props {
  uri: string;
  onLongPress?: () => void;
}

/** A picture as large as its place allows, to look at closely. */
export function ZoomPicture({ uri, onLongPress }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  return (
    <ZoomableView fills>
      <Pressable style={StyleSheet.absoluteFill} onLongPress={onLongPress} role="img" aria-label="Ảnh">
        {/* Takes no touches, as the loading indicator can disappear in the middle of a long press. */}
        <View style={styles.picture}>
          <SharpImage
            source={{ uri }}
            resizeMode="contain"
            onLoad={() => setState('loaded')}
            onError={() => setState('failed')}
            aria-hidden
          />
          <LoadingOverlay show={state === 'loading'} noOverlay spinner />
          {state === 'failed' && <Text style={styles.failed}>Không tải được ảnh</Text>}
        </View>
      </Pressable>
    </ZoomableView>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  failed: font(15, 'regular', AppColors.white),
});
