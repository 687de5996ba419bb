import { featureSlice } from '@/store/featureSlice';

import { PREFIX, type ScannedRoll } from './types';

export const CottonDiagramSlice = featureSlice('CottonDiagram', PREFIX, 'COTTON_DIAGRAM', {
  /** Scanned, and waiting to be put into a bin. */
  rolls: [] as ScannedRoll[],
});

export const { updateCottonDiagramState } = CottonDiagramSlice.actions;
