import type { ScrollViewProps } from 'react-native';

import { FormScrollView } from '@/platform/keyboard';

/**
 * For the platform's list, where something can be typed in it: the field being edited stays above the keyboard,
 * and rows that are scrolled away keep what was typed, also a number that can't be read.
 */
export const asForm = {
  renderScrollComponent: (props: ScrollViewProps) => <FormScrollView {...props} />,
  disableVirtualization: true,
};
