import { createContext, type ReactNode, use } from 'react';

export type SeparatorDrawer = (props: any) => ReactNode;

export const SeparatorContext = createContext<SeparatorDrawer>(() => null);

/** One component whatever the drawer: screens write theirs in place, and a new component would be set up anew. */
export const Separator = (props: object) => use(SeparatorContext)(props);
