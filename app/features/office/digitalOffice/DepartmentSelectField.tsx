import { useRef } from 'react';

import type { Reading } from '@/components/hooks/useRead';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';

import { TreeSelectModal } from './TreeSelectModal';
import type { VPSDepartment, VPSDepartmentItem } from './types';

interface Props {
  label: string;
  required?: boolean;
  /** The top of the tree. */
  departments: readonly VPSDepartmentItem[];
  /** How they are read: with the other choices of the digital office. */
  read: Reading;
  value: VPSDepartment | undefined;
  onChange: (department: VPSDepartment) => void;
}

/** Chooses a department of the company. */
export function DepartmentSelectField({ label, required, departments, read, value, onChange }: Props) {
  const sheet = useRef<SelectHandle>(null);
  return (
    <>
      <SelectField
        label={required ? `${label} (*)` : label}
        value={value?.TenBoPhan ?? 'Chưa chọn'}
        onPress={() => sheet.current?.showModal()}
      />
      <TreeSelectModal
        ref={sheet}
        title={label}
        items={departments}
        read={read}
        selected={value}
        onSelected={onChange}
      />
    </>
  );
}
