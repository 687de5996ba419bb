import type { RefObject } from 'react';
import type { View } from 'react-native';

/** There is no such focus on phones: `ModalLayer` itself keeps their screen readers inside. */
export function useFocusInside(_layer: RefObject<View | null>, _open: boolean) {}
