import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FilterSheet } from '@/components/layers/FilterSheet';

import type { Branches } from './types';

interface Props {
  visible: boolean;
  onClose: () => void;
  dsDonVi: Branches;
  /** Codes of the selected branches; empty for all. */
  chosen: readonly string[];
  onApply: (codes: string[]) => void;
}

/** Narrows the lists of golden ideas to some branches. */
export function BranchFilterModal({ dsDonVi, chosen, onApply, ...sheet }: Props) {
  const branches = [...(dsDonVi.data ?? [])].sort((a, b) => a.tenDonVi.localeCompare(b.tenDonVi, 'vi'));
  return (
    <FilterSheet
      {...sheet}
      title="Bộ lọc tìm kiếm"
      value={{ codes: chosen }}
      none={{ codes: [] }}
      noneLabel="Thiết lập lại"
      onApply={({ codes }) =>
        onApply(branches.map(({ maDonVi }) => maDonVi).filter(code => codes.includes(code)))
      }
    >
      {({ codes }, change) => (
        <ChoiceChips
          label="Theo chi nhánh"
          several
          entries={branches.map(({ maDonVi, tenDonVi }) => ({ id: maDonVi, name: tenDonVi }))}
          read={dsDonVi}
          isChosen={code => codes.includes(code)}
          onPress={code =>
            change({ codes: codes.includes(code) ? codes.filter(held => held !== code) : [...codes, code] })
          }
        />
      )}
    </FilterSheet>
  );
}
