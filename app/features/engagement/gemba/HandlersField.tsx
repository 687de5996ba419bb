import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { useFetch } from '@/components/hooks/useFetch';
import { PersonPicker } from '@/components/people/PersonPicker';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { AppTexts, commonStyles, scaleSize } from '@/theme';

import { handlerOf } from './draft';
import { searchUser } from './requests';
import { texts } from './texts';
import type { GembaEmployee } from './types';
import { usePlaces } from './usePlaces';

interface Props {
  handlers: GembaEmployee[];
  onChange: (handlers: GembaEmployee[]) => void;
  /** Unit whose employees are offered first. */
  donViID: number;
}

/** Shows the department, to tell people with the same name apart. */
const inDepartment = (person: GembaEmployee) => ({ ...person, maNS: '', tenChiNhanh: person.tenPhongBan });

/** Who has to mend a finding: people of one unit or of several. */
export function HandlersField({ handlers, onChange, donViID }: Props) {
  const picker = useRef<SelectHandle>(null);
  const { lstDonVi, read } = usePlaces();
  const [other, setOther] = useState<number>();
  const unit = other ?? (donViID || undefined);
  const employees = useFetch(searchUser(unit, ''), { reloads: false });
  return (
    <View style={styles.field}>
      <Text style={AppTexts.strong}>{texts.handlers}</Text>
      {handlers.map((handler, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.texts}>
            <Text style={AppTexts.body}>{handler.hoTen}</Text>
            <Text style={AppTexts.caption}>{handler.tenChucVu}</Text>
          </View>
          <RemoveButton
            label={`Bỏ ${handler.hoTen}`}
            onPress={() => onChange(handlers.filter(held => held !== handler))}
          />
        </View>
      ))}
      <AppButton
        label="Chọn người xử lý"
        colorSet="secondary"
        onPress={() => {
          setOther(undefined);
          picker.current?.showModal();
        }}
      />
      <PersonPicker
        ref={picker}
        title={texts.handlers}
        searchPlaceholder={texts.handlers}
        startsWithSearch={false}
        items={employees.data?.map(inDepartment)}
        read={employees}
        several
        by="maNS_ID"
        chosen={handlers.map(inDepartment)}
        onConfirm={people => onChange(people.map(handlerOf))}
      >
        <ChoiceField
          required
          label={texts.chiNhanh}
          items={lstDonVi}
          read={read}
          chosenId={unit}
          idOf={entry => entry.donViID}
          textOf={({ tenDonVi }) => tenDonVi}
          onChange={entry => setOther(entry.donViID)}
          style={styles.unit}
        />
      </PersonPicker>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: scaleSize(6) },
  row: commonStyles.linedRow,
  texts: { flex: 1 },
  unit: { marginBottom: scaleSize(10) },
});
