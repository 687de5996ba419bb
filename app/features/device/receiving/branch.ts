import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import type { Branch } from '@/components/select/BranchField';

/** The branch that receives, as it was last chosen here. */
export const useReceivingBranch = () =>
  useStoredChoice<Branch>('DEVICE_MANAGER', { maCN: '0', tenCN: 'Chọn chi nhánh' }, { follows: true });
