import { StyleSheet, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import type { FormErrors } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { NumberField } from '@/components/inputs/NumberField';
import { scaleSize } from '@/theme';

type Field<Name> = [name: Name, label: string, kind?: 'number' | 'whole' | 'lines'];
/** Fields by row; those of a row are side by side. */
export type FieldRows<Name> = Field<Name>[][];

interface Props<Name extends string> {
  rows: FieldRows<Name>;
  value: Record<Name, string>;
  refusals: FormErrors;
  onChange: (name: Name, text: string) => void;
  /** Shows the values without input fields. */
  isFixed?: boolean;
  /** Field that can't be edited. */
  locked?: Name | false;
}

/** Input fields for a cut roll. */
export function RollFields<Name extends string>({
  rows,
  value,
  refusals,
  onChange,
  isFixed,
  locked,
}: Props<Name>) {
  if (isFixed)
    return (
      <View>
        <RecordRows
          rows={rows
            .flat()
            .filter(([name]) => value[name] !== '')
            .map(([name, label]) => ({ label, value: value[name] }))}
        />
      </View>
    );
  return rows.map(row => (
    <View key={row[0][0]} style={styles.row}>
      {row.map(([name, label, kind]) => {
        const field = { value: value[name], editable: name !== locked };
        const change = (text: string) => onChange(name, text);
        return (
          <FormItem key={name} error={refusals[name]} style={styles.field}>
            {kind === 'number' || kind === 'whole' ? (
              <NumberField label={label} {...field} onChange={change} whole={kind === 'whole'} />
            ) : (
              <AppTextInput
                label={label}
                inputProps={{ ...field, onChangeText: change }}
                grows={kind === 'lines'}
              />
            )}
          </FormItem>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(10) },
  field: { flex: 1 },
});
