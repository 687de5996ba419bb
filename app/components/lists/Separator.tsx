import { createContext, type ReactNode, use } from 'react';

export type SeparatorDrawer = (props: any) => ReactNode;

export const SeparatorContext = createContext<SeparatorDrawer>(() => null);

/**
 * Always the same component, which gets the current drawer from the context: screens define drawers inline, and
 * a new component on each render would remount all separators.
 */
export const Separator = (props: object) => use(SeparatorContext)(props);
