import { lazy, Suspense, type ComponentType, type ReactElement } from 'react';

import { LoadingOverlay } from '@/components/LoadingOverlay';
import type { Load } from '@/features/manifest';

const screens = new Map<Load, ComponentType<any>>();

/** A screen's code is loaded when it is first opened: hundreds of them must not slow the start. */
export function screenOf(load: Load) {
  if (!screens.has(load)) screens.set(load, lazy(load));
  return screens.get(load)!;
}

export const waitForCode = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<LoadingOverlay show noOverlay />}>{children}</Suspense>
);
