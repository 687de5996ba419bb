import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

interface Props extends PropsWithChildren {
  /** Why it is refused, from `useForm`. */
  error?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field of a form, with its refusal underneath. */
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
