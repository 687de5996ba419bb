import { useEffect, useRef } from 'react';

import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { perform } from '@/store/hooks';
import { asText } from '@/utils/common';

import { getDM_Filter_VPS } from './actions';
import { TreeSelectModal } from './TreeSelectModal';
import type { VPSDepartment, VPSDepartmentItem } from './types';

interface Props {
  label: string;
  required?: boolean;
  /** The top of the tree. */
  departments: readonly VPSDepartmentItem[];
  value: VPSDepartment | undefined;
  onChange: (department: VPSDepartment) => void;
}

let loading = false;

/** On a slow network they are long on their way: each opening of a sheet would let them begin anew. */
async function loadDepartments() {
  if (loading) return;
  loading = true;
  await perform(getDM_Filter_VPS());
  loading = false;
}

/** Chooses a department of the company. */
export function DepartmentSelectField({ label, required, departments, value, onChange }: Props) {
  const sheet = useRef<SelectHandle>(null);
  // They come with the search; on a poor network they may not have.
  const missing = !departments.length;
  useEffect(() => {
    if (missing) void loadDepartments();
  }, [missing]);
  return (
    <>
      <SelectField
        label={required ? `${label} (*)` : label}
        value={value ? asText(value.TenBoPhan) : 'Chưa chọn'}
        onPress={() => sheet.current?.showModal()}
      />
      <TreeSelectModal ref={sheet} title={label} items={departments} selected={value} onSelected={onChange} />
    </>
  );
}
