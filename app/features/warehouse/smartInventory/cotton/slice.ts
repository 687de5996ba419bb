import { featureSlice } from '@/store/featureSlice';

import { type CottonRoll, PREFIX } from './types';

export const CottonDiagramSlice = featureSlice('CottonDiagram', PREFIX, 'COTTON_DIAGRAM', {
  /** Scanned, and waiting to be put into a bin. */
  rolls: [] as CottonRoll[],
});

export const { updateCottonDiagramState } = CottonDiagramSlice.actions;
