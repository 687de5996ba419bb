/*
 * Draws the inputs for one roll, and lists the same fields as rows for reading. The roll belongs
 * to the caller: each edit goes up through `change`, and refusals come back down by field name.
 * The label tables serve both uses, but while `rowsOf` follows them by itself, the form has its
 * own layout, so a new field has to be placed there as well.
 */
import { StyleSheet, View } from 'react-native';

import type { RecordRow } from '@/components/documents/RecordRows';
import type { Refusals } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { AppTextInput } from '@/components/inputs/inputs';
import { NumberField } from '@/components/inputs/NumberField';
import { scaleSize } from '@/theme';

import { type Roll, typed } from './roll';

/**
 * These fields are changed through `typed`. The order within the tables is the order of the rows
 * in `rowsOf`.
 */
const lengths = {
  soLaThucTe: 'Số lá thực tế',
  soMet: 'Số mét',
  chieuDai_SoDoMau: 'Dài sơ đồ (m)',
  soYds: 'Số Yds',
};
const texts = { cayVai: 'Cây vải', soLot: 'Số lot', anhMau: 'Ánh màu', khoVai: 'Khổ vải' };
const others = { vaiLoi: 'Vải lỗi', ghiChu: 'Ghi chú' };

/** All of it, to read. */
export const rowsOf = (roll: Roll): RecordRow[] =>
  Object.entries({ ...lengths, ...texts, ...others }).map(([field, label]) => ({
    label,
    value: roll[field as keyof Roll],
  }));

interface Props {
  roll: Roll;
  /**
   * The function form receives the roll as held at that moment; `typed` needs it, since it starts
   * from the whole roll and not from one field.
   */
  change: (next: Partial<Roll> | ((held: Roll) => Partial<Roll>)) => void;
  refusals: Refusals;
  /**
   * Locks `cayVai`; the other fields can still be changed.
   */
  isEndPiece?: boolean;
}

export function RollFields({ roll, change, refusals, isEndPiece }: Props) {
  // Only the number of plies, `soLaThucTe`, is limited to whole numbers.
  const length = (field: keyof typeof lengths) => (
    <FormItem refusal={refusals[field]} style={styles.half}>
      <NumberField
        label={lengths[field]}
        value={roll[field]}
        onChange={text => change(held => typed(held, { [field]: text }))}
        whole={field === 'soLaThucTe'}
      />
    </FormItem>
  );
  // Replaces just its own field, without `typed`. The label is passed in because `ghiChu` is not
  // among `texts`.
  const text = (field: keyof typeof texts | 'ghiChu', label: string) => (
    <FormItem refusal={refusals[field]} style={styles.half}>
      <AppTextInput
        label={label}
        inputProps={{
          value: roll[field],
          onChangeText: next => change({ [field]: next }),
          editable: !(isEndPiece && field === 'cayVai'),
        }}
      />
    </FormItem>
  );
  return (
    <>
      <View style={styles.pair}>
        {length('soLaThucTe')}
        {length('soMet')}
      </View>
      <View style={styles.pair}>
        {length('chieuDai_SoDoMau')}
        {length('soYds')}
      </View>
      <View style={styles.pair}>
        {text('cayVai', texts.cayVai)}
        {text('soLot', texts.soLot)}
      </View>
      <View style={styles.pair}>
        {text('anhMau', texts.anhMau)}
        {text('khoVai', texts.khoVai)}
      </View>
      <NumberField label={others.vaiLoi} value={roll.vaiLoi} onChange={vaiLoi => change({ vaiLoi })} />
      {text('ghiChu', others.ghiChu)}
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: scaleSize(10) },
  half: { flex: 1 },
});
