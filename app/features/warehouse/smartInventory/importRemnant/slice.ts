/*
 * Holds the lists shared by import notes together with a page of returnable rolls, all empty at
 * first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { noNotes } from '../imports/held';
import type { ReturnableRoll } from './types';

export const ImportRemnantSlice = featureSlice('ImportRemnant', {
  ...noNotes,
  /** Rolls that production can return. */
  listLenhCap_TheKhoCuon: emptyPage<ReturnableRoll>(),
});
