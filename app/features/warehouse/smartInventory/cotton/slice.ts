import { featureSlice } from '@/store/featureSlice';

import type { ScannedRoll } from './types';

export const CottonDiagramSlice = featureSlice(
  'CottonDiagram',
  {
    /** Scanned rolls that will be put into a bin. */
    rolls: [] as ScannedRoll[],
  },
  { entered: ({ rolls }) => ({ rolls }) },
);

export const { updateCottonDiagramState } = CottonDiagramSlice.actions;
