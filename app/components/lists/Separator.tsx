import { createContext, type ReactNode, use } from 'react';

export type SeparatorDrawer = (props: any) => ReactNode;

export const SeparatorContext = createContext<SeparatorDrawer>(() => null);

/**
 * Draws a list's separators. Screens define their drawer inline, so it is a new function on each render: passed to
 * the list as a component, it would remount all separators. This component reads it from the context instead.
 */
export const Separator = (props: object) => use(SeparatorContext)(props);
