import { featureSlice } from '@/store/featureSlice';

export const PreFinal_FinalSlice = featureSlice('PreFinal_Final', {});
