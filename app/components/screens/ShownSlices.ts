import { createContext } from 'react';

import type { NamedSlice } from '@/store/createReducer';

export type ShownSlices = Set<Pick<NamedSlice, 'stateName'>>;

/** Collects the slices that a screen shows, so that they can be cleared up after it. */
export const ShownSlices = createContext<ShownSlices>(new Set());
