import { createContext } from 'react';

export type ShownSlices = Set<{ stateName?: string }>;

/** Where a screen's frame notes which slices it shows, for whoever has to clear up after the screen. */
export const ShownSlices = createContext<ShownSlices>(new Set());
