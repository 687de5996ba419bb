/*
 * Draws a person's picture as a circle and, if there is something to do on a tap, wraps it in a
 * button labelled with the person's name.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppColors, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import { getAvatarSource } from '@/utils/fileUrl';

import { FetchedImage } from '../media/FetchedImage';

interface Props {
  user: { avatarUrl?: string | null; hoTen?: string | null };
  /**
   * Picks 27 instead of 40 before scaling, and a touch margin of 8 instead of 4. If `size` is
   * given, only the margin still follows it.
   */
  isSmall?: boolean;
  /** Size in place of the two usual ones. */
  size?: number;
  /** Mostly opens the person. */
  onClick?: () => void;
}

/** A person's round picture. */
export function AvatarImage({ user, isSmall, size = scaleSize(isSmall ? 27 : 40), onClick }: Props) {
  const picture = (
    <FetchedImage
      source={getAvatarSource(user.avatarUrl)}
      style={[styles.picture, { borderRadius: size / 2, height: size, width: size }]}
      resizeMethod="resize"
      aria-hidden
    />
  );
  // Without a button the picture stays hidden from screen readers, so text beside it has to name
  // the person.
  if (!onClick) return picture;
  return (
    <TouchableOpacity
      onPress={onClick}
      hitSlop={isSmall ? 8 : 4}
      role="button"
      aria-label={`Ảnh của ${asText(user.hoTen)}`}
    >
      {picture}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  picture: {
    backgroundColor: AppColors.grey1,
    borderColor: AppColors.deepGrey,
    borderWidth: StyleSheet.hairlineWidth,
  },
});
