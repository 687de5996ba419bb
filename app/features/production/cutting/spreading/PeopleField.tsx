import { useRef } from 'react';

import type { FetchResult } from '@/components/hooks/useFetch';
import { PersonPicker } from '@/components/people/PersonPicker';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';

import type { Worker } from './types';

interface Props {
  label: string;
  staff: FetchResult<Worker[]>;
  chosen: Worker[];
  several?: boolean;
  onChange: (chosen: Worker[]) => void;
}

export const namesOf = (people: Worker[]) => people.map(({ hoTen }) => hoTen).join(', ');

export function PeopleField({ label, staff, chosen, several, onChange }: Props) {
  const picker = useRef<SelectHandle>(null);
  return (
    <>
      <SelectField
        label={label}
        value={namesOf(chosen) || 'Chưa chọn'}
        onPress={() => picker.current?.showModal()}
      />
      <PersonPicker
        required
        ref={picker}
        title={label}
        items={staff.data}
        read={staff}
        chosen={chosen}
        onConfirm={onChange}
        several={several}
        by="maNS_ID"
        startsWithSearch={false}
      />
    </>
  );
}
