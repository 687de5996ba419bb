import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { Icon } from './Icon';

interface Props {
  name: string;
  color?: string;
  background: string;
}

/** A glyph on a round ground, such as at the left of a list row. */
export const IconBadge = ({ name, color = AppColors.white, background }: Props) => (
  <View style={[styles.ground, { backgroundColor: background }]}>
    <Icon name={name} size={scaleSize(20)} color={color} />
  </View>
);

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    borderRadius: scaleSize(15),
    height: scaleSize(30),
    justifyContent: 'center',
    width: scaleSize(30),
  },
});
