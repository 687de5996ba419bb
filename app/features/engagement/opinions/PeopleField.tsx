import { useRef } from 'react';
import { View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import type { Loadable } from '@/components/hooks/useLoad';
import { PersonPicker } from '@/components/people/PersonPicker';
import { PersonRow } from '@/components/people/PersonRow';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';

import type { NguoiGiaiQuyetItem } from './types';

interface Props {
  label: string;
  /** Text shown while nobody is chosen. */
  nobody: string;
  items: NguoiGiaiQuyetItem[] | undefined;
  read: Loadable;
  chosen: NguoiGiaiQuyetItem[];
  several?: boolean;
  onChange: (chosen: NguoiGiaiQuyetItem[]) => void;
}

/** Colleagues to choose, and those chosen below, each of whom can be taken out. */
export function PeopleField({ label, nobody, items, read, chosen, several, onChange }: Props) {
  const picker = useRef<SelectHandle>(null);
  return (
    <View>
      <SelectField
        label={label}
        value={chosen.length ? `${chosen.length} người` : nobody}
        onPress={() => picker.current?.showModal()}
        style={{ marginHorizontal: 0 }}
      />
      {chosen.map(person => (
        <PersonRow key={person.maNS} person={person}>
          <RemoveButton
            label={`Bỏ ${person.hoTen}`}
            onPress={() => onChange(chosen.filter(other => other !== person))}
          />
        </PersonRow>
      ))}
      <PersonPicker
        ref={picker}
        title={label}
        items={items}
        read={read}
        chosen={chosen}
        onConfirm={onChange}
        several={several}
        onClear={() => onChange([])}
      />
    </View>
  );
}
