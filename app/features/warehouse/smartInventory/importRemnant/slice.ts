import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { noNotes } from '../imports/held';
import { DISMISS_ERROR, PREFIX } from '../types';
import type { IssuedRoll } from './types';

export const ImportRemnantSlice = loadingSlice(
  'importRemnant',
  `${PREFIX}IMPORT_REMNANT`,
  {
    ...noNotes,
    /** Rolls that production can give back. */
    listLenhCap_TheKhoCuon: emptyPage<IssuedRoll>(),
  },
  DISMISS_ERROR,
);
