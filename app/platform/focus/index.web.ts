import { type RefObject, useEffect, useLayoutEffect } from 'react';

/**
 * Keeps the keyboard's focus inside an open layer and gives it back when the layer closes. From then on it takes no
 * touches either: `pointerEvents` doesn't see to that in browsers, where a `box-none` further in allows them again.
 */
export function useFocusInside(layer: RefObject<any>, open: boolean) {
  useLayoutEffect(() => {
    layer.current.inert = !open;
  }, [layer, open]);
  useEffect(() => {
    if (!open) return;
    const before = document.activeElement as HTMLElement | null;
    const element = layer.current as HTMLElement | null;
    if (element && !element.contains(before)) element.focus({ preventScroll: true });
    const stay = (event: FocusEvent) => {
      const target = event.target as HTMLElement;
      const layers = document.querySelectorAll('[aria-modal="true"]');
      const top = layers[layers.length - 1] as HTMLElement | undefined;
      if (top === element && !top?.contains(target)) top?.focus({ preventScroll: true });
    };
    document.addEventListener('focusin', stay);
    return () => {
      document.removeEventListener('focusin', stay);
      before?.focus?.({ preventScroll: true });
    };
  }, [layer, open]);
}
