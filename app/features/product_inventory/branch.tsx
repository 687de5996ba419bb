import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Told } from '@/utils/common';

import type { ChiNhanh } from './types';

export const noBranch: ChiNhanh = { maCN: '0', tenCN: 'Chọn chi nhánh' };

/** The branch last chosen on any screen of the finished goods. What stands for none differs by screen. */
export const useBranch = (none = noBranch.maCN) =>
  useStoredChoice<ChiNhanh>('KHO_THANH_PHAM', { ...noBranch, maCN: none });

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
