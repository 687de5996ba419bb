import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const AdminPasswordSlice = featureSlice('AdminPassword', PREFIX, 'ADMIN_PASSWORD', {});
