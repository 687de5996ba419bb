import { ChoiceField } from './ChoiceField';
import type { Entries } from './entries';

export interface Branch {
  maCN: string;
  tenCN: string;
}

interface Choice {
  label?: string;
  value: Branch;
  onChange: (branch: Branch) => void;
}

export const BranchField = (field: Choice & Entries<Branch>) => (
  <ChoiceField label="Chi nhánh" idOf={({ maCN }) => maCN} textOf={({ tenCN }) => tenCN} {...field} />
);
