import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { AppColors, commonStyles, scaleSize } from '@/theme';

import { type DeviceEditRow, deviceStates } from './rules';

interface Props {
  rows: DeviceEditRow[];
  onChange: (change: (rows: DeviceEditRow[]) => DeviceEditRow[]) => void;
  /** Stored devices are deleted at once, others just leave the list. */
  onRemove: (row: DeviceEditRow) => void;
}

/** The key is negative, so that it can't equal that of a saved device. */
export const blankDevice = (): DeviceEditRow => ({ key: -Date.now(), deviceName: '', quantity: '' });

/** The devices of a room, each with its quantity and state. */
export function DeviceLines({ rows, onChange, onRemove }: Props) {
  const edit = (key: number, fields: Partial<DeviceEditRow>) =>
    onChange(held => held.map(row => (row.key === key ? { ...row, ...fields } : row)));
  return (
    <View style={styles.all}>
      {rows.map(({ key, deviceName, quantity, status }, index) => (
        <View key={key} style={styles.device}>
          <View style={styles.line}>
            <AppTextInput
              style={styles.name}
              inputProps={{
                value: deviceName,
                onChangeText: text => edit(key, { deviceName: text }),
                placeholder: 'Tên thiết bị',
              }}
            />
            <IconButton
              icon="close"
              label={`Bỏ thiết bị ${deviceName || index + 1}`}
              color={AppColors.red}
              size={24}
              onPress={() => onRemove(rows[index])}
            />
          </View>
          <View style={styles.line}>
            <NumberField
              label="Số lượng"
              value={quantity}
              onChange={text => edit(key, { quantity: text })}
              whole
              placeholder="Số lượng"
              style={styles.half}
            />
            <ChoiceField
              required
              label=""
              placeholder="Tình Trạng"
              items={deviceStates}
              value={deviceStates.find(({ id }) => id === status)}
              idOf={({ id }) => id}
              textOf={({ name }) => name}
              onChange={({ id }) => edit(key, { status: id })}
              style={styles.half}
            />
          </View>
        </View>
      ))}
      <AppButton
        label="Thêm thiết bị"
        colorSet="secondary"
        onPress={() => onChange(held => [...held, blankDevice()])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { gap: scaleSize(12) },
  device: {
    ...commonStyles.card,
    gap: scaleSize(8),
    padding: scaleSize(8),
  },
  line: { alignItems: 'flex-end', flexDirection: 'row', gap: scaleSize(8) },
  name: { flex: 1 },
  half: { flex: 1 },
});
