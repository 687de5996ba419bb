import { useStoredChoice } from '@/components/hooks/useStoredChoice';

import type { KhoPL } from './types';

const none: KhoPL = { id_Kho: 0, ten_Kho: 'Chọn kho', maChiNhanh: '' };

/** Accessory warehouse last chosen on any of its screens: `[kho, choose, ready]`. */
export const useAccessoryWarehouse = () => useStoredChoice('khoPL', none);
