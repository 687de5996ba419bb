import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Told } from '@/utils/common';

import type { ChiNhanh } from './types';

/** The branch last chosen on any screen of the finished goods. What stands for none differs by screen. */
export const useBranch = (none = '0') =>
  useStoredChoice<ChiNhanh>('KHO_THANH_PHAM', { maCN: none, tenCN: 'Chọn chi nhánh' });

interface Props {
  /** They come with the list. */
  branches: Told<ChiNhanh>;
  value: ChiNhanh;
  onChange: (branch: ChiNhanh) => void;
}

export const BranchField = ({ branches, ...field }: Props) => (
  <ChoiceField
    label="Chi nhánh"
    items={branches}
    idOf={({ maCN }) => maCN}
    textOf={({ tenCN }) => tenCN}
    {...field}
  />
);
