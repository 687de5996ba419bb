/*
 * Lets the owner of a picture replace it from the camera or from stored photos. A tap on the
 * button opens a sheet with the two sources; the choice runs `pick`, which gets the image and
 * hands its path to `onSelectedImage`. Uploading is the caller's part: this component only waits
 * for the promise and shows a spinner meanwhile.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { choosePhotos, pickAvatar, takePhoto } from '@/platform/filePicker';
import { AppColors, scaleSize } from '@/theme';

type Picture = { path: string };

interface Props {
  /** A cover stays as it was taken; an avatar is cut to a small square. */
  isUploadBanner?: boolean;
  /** Another upload of this picture is in flight. */
  busy?: boolean;
  /** The button shows that it works until this has ended. */
  onSelectedImage: (image: Picture) => Promise<unknown> | void;
  /**
   * Applied after the button's own style, so it can override that. The button is positioned
   * absolutely, and its place on the picture has to come from here.
   */
  style?: StyleProp<ViewStyle>;
}

async function pickCover(fromCamera: boolean): Promise<Picture | undefined> {
  // Both sources give a list, of which the first photo counts. An empty list leaves `photo`
  // undefined, and that is returned as it is.
  const [photo] = await (fromCamera ? takePhoto() : choosePhotos(1));
  return photo && { path: photo.uri };
}

/** The camera button on a picture that its owner can change. */
export function ImageSourceSheet({ isUploadBanner, busy, onSelectedImage, style }: Props) {
  const [choosing, setChoosing] = useState(false);
  const [sending, setSending] = useState(false);
  // `busy` covers an upload that the caller knows of, `sending` the one begun here. Either
  // disables the button, so the sheet can't be opened for a second picture.
  const works = busy || sending;
  const label = isUploadBanner ? 'Đổi ảnh bìa' : 'Đổi ảnh đại diện';
  const pick = async (fromCamera: boolean) => {
    // Both pickers take `fromCamera` and give an object with a `path`, so the steps after this are
    // the same for a cover and an avatar.
    const image = await (isUploadBanner ? pickCover : pickAvatar)(fromCamera);
    // Without an image nothing is sent, and the spinner doesn't appear.
    if (!image) return;
    setSending(true);
    // If the caller returns no promise, this waits for nothing and the spinner goes at once.
    await onSelectedImage(image);
    setSending(false);
  };
  return (
    <>
      <TouchableOpacity
        style={[styles.button, style]}
        onPress={() => setChoosing(true)}
        disabled={works}
        hitSlop={6}
        role="button"
        aria-label={label}
        aria-busy={works}
      >
        {works ? (
          <ActivityIndicator size="small" color={AppColors.secondary2} />
        ) : (
          <Icon name="camera" size={scaleSize(18)} color={AppColors.primary} />
        )}
      </TouchableOpacity>
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title={label}
        entries={[
          { icon: 'images-outline', text: 'Chọn ảnh có sẵn', onPress: () => void pick(false) },
          { icon: 'camera-outline', text: 'Chụp ảnh mới', onPress: () => void pick(true) },
        ]}
      />
    </>
  );
}

/**
 * The radius of 18 is half the side of 36, which makes the button round.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: AppColors.grey1,
    borderColor: AppColors.white,
    borderRadius: scaleSize(18),
    borderWidth: 2,
    height: scaleSize(36),
    justifyContent: 'center',
    position: 'absolute',
    width: scaleSize(36),
  },
});
