import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';

import { AppColors, unframed } from '@/theme';

/** A field for a message, which grows with its lines. */
export const GrowingInput = ({
  style,
  ...props
}: TextInputProps & { ref?: Ref<TextInput>; value: string }) => (
  <TextInput
    placeholderTextColor={AppColors.greyMVA}
    aria-label={props.placeholder}
    multiline
    {...props}
    style={[browser, style]}
  />
);

/** Phones let it grow by themselves; in a browser it would grow beyond its row too. */
const browser = Platform.OS === 'web' && ({ fieldSizing: 'content', minWidth: 0, ...unframed } as object);
