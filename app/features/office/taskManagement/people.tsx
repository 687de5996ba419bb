/*
 * Lets one person or several be picked from the staff list. The field shows the chosen names in a
 * box and opens the picker through a ref, while the caller keeps the choice. Both report a full
 * new list through `onChange`, not a difference.
 */
import { type Ref, useRef } from 'react';

import { PersonPicker } from '@/components/people/PersonPicker';
import type { NhanSuItem } from '@/components/people/PersonRow';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';

import { staff } from './examples';
import { ChoiceBox } from './fields';
import { namesOf } from './rules';
import type { StatusSelectPeople } from './types';

interface PickerProps {
  /**
   * Sets how many can be picked: several for `ASSIGN_TO`, otherwise one. It also picks the title
   * when none is given.
   */
  status: StatusSelectPeople;
  title?: string;
  /**
   * A list even when only one person can be chosen; clearing reports an empty one.
   */
  chosen: NhanSuItem[];
  onChange: (chosen: NhanSuItem[]) => void;
}

export function SelectPeopleModal({
  ref,
  status,
  title,
  chosen,
  onChange,
}: PickerProps & { ref: Ref<SelectHandle> }) {
  const { titleAssignee, titleAssignTo } = Strings.screens.TaskManagement.modalAddQuick;
  return (
    <PersonPicker
      ref={ref}
      title={title ?? (status === 'ASSIGNEE' ? titleAssignee : titleAssignTo)}
      items={staff}
      chosen={chosen}
      onConfirm={onChange}
      several={status === 'ASSIGN_TO'}
      onClear={() => onChange([])}
      confirmLabel="Chọn"
      startsWithSearch={false}
    />
  );
}

interface FieldProps extends PickerProps {
  label: string;
  placeHolder: string;
}

export function PeopleField({ label, placeHolder, ...choice }: FieldProps) {
  const picker = useRef<SelectHandle>(null);
  return (
    <>
      <ChoiceBox
        label={label}
        placeHolder={placeHolder}
        text={namesOf(choice.chosen)}
        onPress={() => picker.current?.showModal()}
      />
      <SelectPeopleModal {...choice} ref={picker} />
    </>
  );
}
