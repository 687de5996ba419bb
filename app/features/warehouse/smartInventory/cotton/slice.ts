import { featureSlice } from '@/store/featureSlice';

import type { ScannedRoll } from './types';

export const CottonDiagramSlice = featureSlice('CottonDiagram', {
  /** Scanned, and waiting to be put into a bin. */
  rolls: [] as ScannedRoll[],
});

export const { updateCottonDiagramState } = CottonDiagramSlice.actions;
