import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import type { Branch } from '@/components/select/BranchField';

/** Branch that receives the machines; the phone remembers the last choice. */
export const useReceivingBranch = () =>
  useStoredChoice<Branch>('DEVICE_MANAGER', { maCN: '0', tenCN: 'Chọn chi nhánh' }, { follows: true });
