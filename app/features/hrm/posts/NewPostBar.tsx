import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AvatarImage } from '@/components/people/AvatarImage';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  onPress: () => void;
  /** Heading above the bar, if it is between other sections. */
  title?: string;
  statusPost?: string;
  /** In whose name it is written; the signed-in user's without it. */
  user?: { avatarUrl?: string | null };
}

/** Opens the composer. */
export function NewPostBar({ onPress, title, statusPost = 'Bạn đang nghĩ gì?', user }: Props) {
  const own = useUser();
  return (
    <View style={styles.bar}>
      {title && <Text style={AppTexts.heading}>{title}</Text>}
      <View style={styles.row}>
        <AvatarImage user={user ?? own} />
        <TouchableOpacity style={styles.pill} onPress={onPress} role="button" aria-label={statusPost}>
          <Text style={styles.text}>{statusPost}</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: scaleSize(12), padding: scaleSize(12) },
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  pill: {
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(21),
    borderWidth: 1,
    flex: 1,
    height: scaleSize(42),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(16),
  },
  text: font(15, 'regular', AppColors.deepGrey),
});
