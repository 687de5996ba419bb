import { loadingSlice } from '@/store/loadingSlice';

import { noNotes } from '../imports/held';
import { DISMISS_ERROR, PREFIX, type TheKhoCuonItem } from '../types';

export const ImportInternalSlice = loadingSlice(
  'importInternal',
  `${PREFIX}IMPORT_INTERNAL`,
  {
    ...noNotes,
    /** Rolls that another warehouse has issued, and the note on which they come in. */
    listPhieuXuat_TheKhoCuon: [] as TheKhoCuonItem[],
    issuedFor: 0,
  },
  DISMISS_ERROR,
);
