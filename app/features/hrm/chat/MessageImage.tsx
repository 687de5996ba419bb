import { useState } from 'react';
import { Image, LayoutAnimation, StyleSheet, TouchableOpacity } from 'react-native';

import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { dispatch } from '@/store/hooks';
import { AppColors, heightShare, scaleSize, widthShare } from '@/theme';

import { saveChatPicture } from './actions';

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
  const [ratio, setRatio] = useState(UNKNOWN_RATIO);
  const [shown, setShown] = useState<FileMedia | null>(null);
  // One still on its way lies on the phone anyway.
  const isOnServer = /^https?:/i.test(uri);
  const save = () => dispatch(saveChatPicture(uri));
  const measure = () =>
    Image.getSize(
      uri,
      (width, height) => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setRatio(width / height || UNKNOWN_RATIO);
      },
      () => {},
    );
  return (
    <TouchableOpacity
      style={isCurrentAccount ? styles.right : styles.left}
      onPress={() => setShown({ uri, type: 'base64', onLongPress: isOnServer ? save : undefined })}
      role="button"
      aria-label="Xem ảnh"
    >
      <Image
        source={{ uri }}
        style={[styles.picture, boxFor(ratio)]}
        resizeMode="contain"
        resizeMethod="resize"
        onLoad={measure}
        aria-hidden
      />
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  picture: { backgroundColor: AppColors.grey1, borderRadius: scaleSize(14) },
});
