import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

interface Props extends PropsWithChildren {
  /** Why it is refused, from `useForm`. */
  refusal?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field of a form, with its refusal underneath. */
export const FormItem = ({ refusal, style, children }: Props) => (
  <View style={style}>
    {children}
    {refusal !== undefined && (
      <Text style={styles.refusal} role="alert">
        {refusal}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  refusal: {
    ...font(12, 'italic', AppColors.danger),
    marginHorizontal: scaleSize(5),
    marginTop: scaleSize(2),
    textAlign: 'right',
  },
});
