import type { ScrollViewProps } from 'react-native';

import { FormScrollView } from '@/platform/keyboard';

/** For the platform's list, where something can be typed in it: the field being edited stays above the keyboard. */
export const asForm = { renderScrollComponent: (props: ScrollViewProps) => <FormScrollView {...props} /> };
