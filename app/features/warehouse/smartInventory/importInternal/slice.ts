import { featureSlice } from '@/store/featureSlice';

import { noNotes } from '../imports/held';

export const ImportInternalSlice = featureSlice('ImportInternal', noNotes);
