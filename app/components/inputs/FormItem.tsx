import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

interface Props extends PropsWithChildren {
  /** What is wrong with it, from `refusalsOf`. */
  fault?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field of a form, with its fault underneath. */
export const FormItem = ({ fault, style, children }: Props) => (
  <View style={style}>
    {children}
    {fault !== undefined && (
      <Text style={styles.fault} role="alert">
        {fault}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  fault: {
    ...font(12, 'italic', AppColors.danger),
    marginHorizontal: scaleSize(5),
    marginTop: scaleSize(2),
    textAlign: 'right',
  },
});
