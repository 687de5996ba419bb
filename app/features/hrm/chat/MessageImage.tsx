import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  LayoutAnimation,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';

import { FetchedImage } from '@/components/media/FetchedImage';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppTexts, heightShare, scaleSize, widthShare } from '@/theme';

import { saveChatPicture } from './actions';
import { sentPictures } from './sentPictures';

interface Props {
  uri: string;
  isCurrentAccount: boolean;
}

const UNKNOWN_RATIO = 1.5;

/** The largest box of the picture's proportions that a conversation has room for. */
function boxFor(ratio: number) {
  const width = Math.min(widthShare(60), heightShare(40) * ratio);
  return { height: width / ratio, width };
}

/** A picture that was sent; a press shows it large. */
export function MessageImage({ uri, isCurrentAccount }: Props) {
  const [held, setHeld] = useState(() => sentPictures.get(uri));
  const [ratio, setRatio] = useState(UNKNOWN_RATIO);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [shown, setShown] = useState<FileMedia | null>(null);
  // A picture in flight is still a file on the phone, so there is no need to save it there.
  const isOnServer = /^https?:/i.test(uri);
  const save = () => dispatch(saveChatPicture(uri));
  const measure = () => {
    setState('loaded');
    Image.getSize(
      held ?? uri,
      (width, height) => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setRatio(width / height || UNKNOWN_RATIO);
      },
      () => {},
    );
  };
  return (
    <TouchableOpacity
      style={isCurrentAccount ? styles.right : styles.left}
      onPress={() => setShown({ uri: held ?? uri, onLongPress: isOnServer ? save : undefined })}
      role="button"
      aria-label="Xem ảnh"
    >
      <FetchedImage
        key={held}
        source={{ uri: held ?? uri }}
        style={[styles.picture, boxFor(ratio)]}
        resizeMode="contain"
        resizeMethod="resize"
        onLoad={measure}
        onError={() => (held ? setHeld(undefined) : setState('failed'))}
        aria-hidden
      />
      {state !== 'loaded' && (
        <View style={styles.sign}>
          {state === 'loading' ? (
            <ActivityIndicator color={AppColors.deepGrey} />
          ) : (
            <Text style={styles.failed}>Chưa tải được ảnh</Text>
          )}
        </View>
      )}
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  sign: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  failed: AppTexts.note,
  picture: { backgroundColor: AppColors.grey1, borderRadius: scaleSize(14) },
});
