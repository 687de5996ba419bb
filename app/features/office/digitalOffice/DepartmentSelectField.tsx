/*
 * Shows the chosen department in a field and opens the tree to choose another. The choice belongs
 * to the caller: it comes in as value and goes out through onChange, while this component only
 * opens the modal through a ref.
 */
import { useMemo, useRef } from 'react';

import type { Loadable } from '@/components/hooks/useLoad';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';

import { departmentNames } from './rules';
import { TreeSelectModal } from './TreeSelectModal';
import type { VPSDepartment, VPSDepartmentItem } from './types';

interface Props {
  label: string;
  required?: boolean;
  /** The top of the tree. */
  departments: readonly VPSDepartmentItem[];
  /** Load state of the departments, which are loaded together with the other filter choices. */
  read: Loadable;
  /**
   * Without a value the field says that nothing is chosen. A department whose ID is missing from
   * the names is shown with its own TenBoPhan.
   */
  value: VPSDepartment | undefined;
  onChange: (department: VPSDepartment) => void;
}

/** Chooses a department of the company. */
export function DepartmentSelectField({ label, required, departments, read, value, onChange }: Props) {
  const sheet = useRef<SelectHandle>(null);
  // Worked out again only when the array itself changes, and shared by the field and the tree, so
  // both look names up in the same map.
  const names = useMemo(() => departmentNames(departments), [departments]);
  return (
    <>
      <SelectField
        label={required ? `${label} (*)` : label}
        value={value ? (names.get(value.ID) ?? value.TenBoPhan) : 'Chưa chọn'}
        onPress={() => sheet.current?.showModal()}
      />
      <TreeSelectModal
        ref={sheet}
        title={label}
        items={departments}
        names={names}
        read={read}
        selected={value}
        onSelected={onChange}
      />
    </>
  );
}
