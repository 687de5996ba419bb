import { useState } from 'react';

import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { asList, type MaybeList } from '@/utils/common';

import type { Loadable } from '../hooks/useLoad';
import { SelectField } from './SelectField';
import { allUnits, type Unit, unitLines } from './units';
import { UnitTreeSheet } from './UnitTreeSheet';

interface Props {
  label: string;
  placeholder: string;
  /** All units of the company: `unitTree` makes them. */
  units: MaybeList<Unit>;
  read: Loadable;
  value: readonly Unit[];
  onChange: (chosen: Unit[]) => void;
  /** Whether the user has the right to choose any unit; others choose within their own. */
  mayChooseAll: boolean;
  /** With an entry that stands for all units. */
  withAll?: boolean;
  /** Names that the back end returns with a saved choice, shown until the units are loaded. */
  storedNames?: string | null;
}

/** Chooses units, each whole or some of its departments. */
export function UnitTreeField({
  label,
  placeholder,
  units,
  read,
  value,
  onChange,
  mayChooseAll,
  withAll = false,
  storedNames,
}: Props) {
  const { maDonVi } = useUser();
  const [open, setOpen] = useState(false);
  const all = asList(units);
  const offered = mayChooseAll ? all : all.filter(unit => unit.maDonVi === maDonVi);
  const known = all.length > 0 || value.every(({ tenDonViCha }) => tenDonViCha);
  const text = known ? unitLines(value, units) || placeholder : storedNames || Strings.common.notKnown;
  return (
    <>
      <SelectField label={label} value={text} onPress={() => setOpen(true)} stacked />
      <UnitTreeSheet
        visible={open}
        title={label}
        units={withAll && mayChooseAll && all.length ? [allUnits, ...offered] : offered}
        read={read}
        chosen={value}
        onChoose={chosen => {
          setOpen(false);
          onChange(chosen);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
