/*
 * Draws the button that follows a person or stops following them. State and sending come from
 * `useFollow`, so the button keeps nothing itself and needs only the code. Its colour and label
 * tell what a tap will do, and `wide` chooses between its two forms.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, font, scaleSize } from '@/theme';

import { useFollow } from './useFollow';

interface Props {
  /** The code of the person. */
  maNS: string;
  /** Takes the free width of its row, with an icon; otherwise it is the small one at the end of a list's row. */
  wide?: boolean;
}

export function FollowButton({ maNS, wide }: Props) {
  const { followed, known, sending, toggle } = useFollow(maNS);
  // Red marks unfollowing in both forms; only the colour for following depends on `wide`.
  const color = followed ? AppColors.danger : wide ? AppColors.secondary : AppColors.secondary2;
  // While it is not known whether the person is followed, the button is merely faded and can still
  // be tapped; only sending disables it. The spinner takes the place of the wide form's icon. The
  // small form has a touch area 8 larger on each side.
  return (
    <TouchableOpacity
      style={[
        styles.button,
        wide ? styles.wide : { borderColor: color, borderWidth: 0.5 },
        !known && styles.unknown,
      ]}
      onPress={() => toggle()}
      disabled={sending}
      hitSlop={wide ? undefined : 8}
      role="button"
      aria-busy={sending}
    >
      {sending && <ActivityIndicator color={color} size="small" />}
      {wide && !sending && (
        <Icon
          name={followed ? 'person-remove-outline' : 'person-add-outline'}
          size={scaleSize(18)}
          color={color}
        />
      )}
      <Text style={font(wide ? 14 : 11, 'medium', color)}>{followed ? 'Bỏ theo dõi' : 'Theo dõi'}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(5),
    columnGap: scaleSize(8),
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: scaleSize(30),
    paddingHorizontal: scaleSize(8),
  },
  unknown: { opacity: 0.5 },
  wide: { backgroundColor: AppColors.lightBlue, flex: 1, minHeight: scaleSize(44) },
});
