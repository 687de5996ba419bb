import { featureSlice } from '@/store/featureSlice';

export const AdminConfigServerSlice = featureSlice('AdminConfigServer', {}, { creators: 'AdminServer' });
