import { createContext } from 'react';

import type { NamedSlice } from '@/store/createReducer';

export type ShownSlices = Set<Pick<NamedSlice, 'stateName'>>;

/** Where a screen's frame notes which slices it shows, for whoever has to clear up after the screen. */
export const ShownSlices = createContext<ShownSlices>(new Set());
