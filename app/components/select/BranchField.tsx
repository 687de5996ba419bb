import { ChoiceField } from './ChoiceField';
import type { Clearing } from './clearing';
import type { Entries } from './entries';

export interface Branch {
  maCN: string;
  tenCN: string;
}

/** Back ends know no or all branches by "0" or "00". */
export const isNoBranch = (maCN: string) => /^0*$/.test(maCN);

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
    // All of them can be an entry too, which is ticked then: there is nothing to take back.
    onClear={isNoBranch(field.value.maCN) ? undefined : onClear}
  />
);
