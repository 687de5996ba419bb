import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones keep screen readers inside a layer by `accessibilityViewIsModal`. */
export function useFocusInside(_layer: RefObject<View | null>, _open: boolean) {}
