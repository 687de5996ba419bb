import { featureSlice } from '@/store/featureSlice';

import { noNotes } from '../imports/held';
import { PREFIX } from '../types';

export const ImportInternalSlice = featureSlice('ImportInternal', PREFIX, 'IMPORT_INTERNAL', noNotes);
