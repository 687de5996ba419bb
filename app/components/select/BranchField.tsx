import { isChosen } from '@/utils/chosenId';

import { ChoiceField } from './ChoiceField';
import type { Clearing } from './clearing';
import type { Entries } from './entries';

export interface Branch {
  maCN: string;
  tenCN: string;
}

/** Whether the code stands for no branch, or for all. */
export const isNoBranch = (maCN: string) => !isChosen(maCN);

type Props = Entries<Branch> &
  Clearing & {
    label?: string;
    value: Branch;
    onChange: (branch: Branch) => void;
  };

export const BranchField = ({ onClear, ...field }: Props) => (
  <ChoiceField
    required
    label="Chi nhánh"
    idOf={({ maCN }) => maCN}
    textOf={({ tenCN }) => tenCN}
    {...field}
    // No clear button if no branch is chosen, or the entry for all branches.
    onClear={isNoBranch(field.value.maCN) ? undefined : onClear}
  />
);
