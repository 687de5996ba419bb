import { ChoiceField } from '@/components/select/ChoiceField';

import type { ChiNhanh } from './types';

interface Props {
  /** They come with the first page of the list. */
  branches: ChiNhanh[];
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
