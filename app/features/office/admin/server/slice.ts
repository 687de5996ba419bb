import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const AdminConfigServerSlice = featureSlice('AdminServer', PREFIX, 'ADMIN_SERVER', {});
