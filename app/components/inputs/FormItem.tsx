import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

interface Props extends PropsWithChildren {
  /** Error of the field, from `useForm`. */
  error?: string;
  style?: StyleProp<ViewStyle>;
}

/** Field of a form, with its error below. */
export const FormItem = ({ error, style, children }: Props) => (
  <View style={style}>
    {children}
    {error !== undefined && (
      <Text style={styles.error} role="alert">
        {error}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  error: {
    ...font(12, 'italic', AppColors.danger),
    marginHorizontal: scaleSize(5),
    marginTop: scaleSize(2),
    textAlign: 'right',
  },
});
