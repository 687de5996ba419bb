import type { Told } from '@/utils/common';

import { ChoiceField } from './ChoiceField';

export interface Branch {
  maCN: string;
  tenCN: string;
}

interface Props {
  /** They come with the first page of a list. */
  branches: Told<Branch>;
  value: Branch;
  onChange: (branch: Branch) => void;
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
