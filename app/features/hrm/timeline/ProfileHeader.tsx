/*
 * Draws a cover picture, an avatar overlapping its lower edge, the name and one line of text
 * below. Tapping either picture opens it in the viewer: `show` stores its address in the single
 * piece of state, and `MediaViewer` is given that state and its setter. The caller decides who may
 * change pictures, because each picker is rendered only when its upload handler is passed.
 */
import { type ComponentProps, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FetchedImage } from '@/components/media/FetchedImage';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { AppColors, font, scaleSize, screenWidth } from '@/theme';
import { getAvatarSource, getCoverSource } from '@/utils/fileUrl';
import { phrase } from '@/utils/phrase';

import { ImageSourceSheet } from './ImageSourceSheet';

/**
 * Taken from the sheet's own props, so a change to its handler's signature shows up here as a type
 * error.
 */
type Upload = ComponentProps<typeof ImageSourceSheet>['onSelectedImage'];

interface Props {
  user: {
    maNS?: string | null;
    hoDem?: string | null;
    ten?: string | null;
    avatarUrl?: string | null;
    coverImage?: string | null;
  };
  /** Under the name, in place of the code. */
  subtitle?: string;
  /** Missing if the user can't change the pictures. */
  uploadAvatar?: Upload;
  /** A new avatar is on its way. */
  sendsAvatar?: boolean;
  uploadCoverImage?: Upload;
}

/** Cover, avatar and name on top of a timeline or page. */
export function ProfileHeader({ user, subtitle, uploadAvatar, sendsAvatar, uploadCoverImage }: Props) {
  // Null until a picture is tapped. The viewer gets `setShown` as `onClose`, so what it passes
  // there becomes the next value.
  const [shown, setShown] = useState<FileMedia | null>(null);
  // An image source may also be a number (a bundled picture) or an array. Neither has a `uri`, so
  // a tap on one does nothing, as with an empty address.
  const show = (source: ImageSourcePropType) => {
    if (typeof source === 'object' && 'uri' in source && source.uri) setShown({ uri: source.uri });
  };
  const cover = getCoverSource(user.coverImage);
  const avatar = getAvatarSource(user.avatarUrl);
  return (
    <View style={styles.header}>
      <TouchableOpacity activeOpacity={0.9} onPress={() => show(cover)} role="button" aria-label="Ảnh bìa">
        <FetchedImage source={cover} style={styles.cover} resizeMethod="resize" aria-hidden />
      </TouchableOpacity>
      {uploadCoverImage && (
        <ImageSourceSheet isUploadBanner onSelectedImage={uploadCoverImage} style={styles.changeCover} />
      )}
      <View style={styles.ring}>
        <TouchableOpacity
          activeOpacity={0.9}
          onPress={() => show(avatar)}
          role="button"
          aria-label="Ảnh đại diện"
        >
          <FetchedImage source={avatar} style={styles.avatar} resizeMethod="resize" aria-hidden />
        </TouchableOpacity>
        {uploadAvatar && (
          <ImageSourceSheet busy={sendsAvatar} onSelectedImage={uploadAvatar} style={styles.changeAvatar} />
        )}
      </View>
      <Text style={styles.name} role="heading">
        {phrase`${user.hoDem} ${user.ten}`}
      </Text>
      <Text style={styles.code}>{subtitle ?? user.maNS}</Text>
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </View>
  );
}

/**
 * Side of the avatar, from which the circles are derived. Half of it as radius makes the avatar
 * round, and the ring adds its padding of 5. With a side of 130 the avatar's radius is 65, the
 * ring's is 70 and the ring is 140 wide. Change the padding and the 5 in the ring's radius
 * together.
 */
const AVATAR = scaleSize(130);

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  cover: { backgroundColor: AppColors.grey1, height: scaleSize(190), width: screenWidth },
  changeCover: { right: scaleSize(10), top: scaleSize(10) },
  ring: {
    backgroundColor: AppColors.white,
    borderRadius: AVATAR / 2 + 5,
    marginTop: scaleSize(-75),
    padding: 5,
  },
  avatar: { backgroundColor: AppColors.grey1, borderRadius: AVATAR / 2, height: AVATAR, width: AVATAR },
  changeAvatar: { bottom: scaleSize(6), right: scaleSize(6) },
  name: {
    ...font(23, 'bold'),
    marginHorizontal: scaleSize(20),
    marginTop: scaleSize(6),
    textAlign: 'center',
  },
  code: { ...font(15, 'regular', AppColors.deepGrey), textAlign: 'center' },
});
