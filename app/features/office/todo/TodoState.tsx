import { StyleSheet, Text } from 'react-native';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font } from '@/theme';

import { DOING, DONE, fullTime, inState, isOverdue, PAUSED, type TodoForm } from './rules';

interface Props {
  todo: TodoForm;
  /**
   * Takes only the changed fields, to be merged into the form. A chip sends tinhTrang, hoanThanh
   * and thoiGianHoanThanh together through inState, so choosing DOING also clears the completion
   * time.
   */
  onChange: (changed: Partial<TodoForm>) => void;
}

/** How far a to-do has got. */
export function TodoState({ todo, onChange }: Props) {
  const { tinhTrang, buttons } = Strings.screens.todo;
  const { hoanThanh, thoiGianHoanThanh, thoiGianXacNhan } = todo;
  return (
    <>
      <ChoiceChips
        label={tinhTrang}
        entries={[
          { id: DOING, name: buttons.doing },
          { id: PAUSED, name: buttons.pause },
          { id: DONE, name: buttons.done },
        ]}
        isChosen={id => id === todo.tinhTrang}
        onPress={id => onChange(inState(id))}
      />
      {isOverdue(todo) && <Text style={styles.late}>{buttons.expired}</Text>}
      {hoanThanh && thoiGianHoanThanh && (
        <DateTimeField
          required
          label="Hoàn thành"
          value={thoiGianHoanThanh}
          onChange={time => onChange({ thoiGianHoanThanh: time })}
          step={15}
        />
      )}
      {hoanThanh && thoiGianXacNhan && (
        <Text style={AppTexts.body}>Đã xác nhận hoàn thành: {fullTime(thoiGianXacNhan)}</Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({ late: font(14, 'bold', AppColors.red) });
