import { Image, StyleSheet, View } from 'react-native';

import { AppColors } from '@/theme';

import { Icon } from '../icons/Icon';
import { reactionOf } from './reactions';

/** The round picture of a reaction. */
export function ReactionIcon({ code, size }: { code: number; size: number }) {
  const { picture } = reactionOf(code);
  if (picture) return <Image source={picture} style={{ height: size, width: size }} aria-hidden />;
  return (
    <View style={[styles.like, { borderRadius: size / 2, height: size, width: size }]}>
      <Icon name="thumbs-up" size={size * 0.6} color={AppColors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  like: { alignItems: 'center', backgroundColor: AppColors.secondary2, justifyContent: 'center' },
});
