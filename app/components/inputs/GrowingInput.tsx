import type { Ref } from 'react';
import { Platform, TextInput, type TextInputProps } from 'react-native';

import { AppColors } from '@/theme';

/** A field for a message, which grows with its lines. */
export const GrowingInput = (props: TextInputProps & { ref?: Ref<TextInput>; value: string }) => (
  <TextInput
    placeholderTextColor={AppColors.greyMVA}
    aria-label={props.placeholder}
    multiline
    // Phones let it grow by themselves.
    numberOfLines={Platform.OS === 'web' ? Math.min(props.value.split('\n').length, 5) : undefined}
    {...props}
  />
);
