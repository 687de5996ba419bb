import { usePersistedState } from '@/components/hooks/usePersistedState';

import type { KhoPL } from './types';

const none: KhoPL = { id_Kho: 0, ten_Kho: 'Chọn kho', maChiNhanh: '' };

/** Accessory warehouse last chosen on any of its screens: `[kho, choose, ready]`. */
export const useAccessoryWarehouse = () => usePersistedState('khoPL', none);
