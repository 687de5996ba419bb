/*
 * Draws the inputs shared by to-dos and their child jobs. It is fully controlled: values come from
 * `job`, and an edit goes out as a partial object with just the changed field, which the parent
 * has to merge. The people on offer come from the store, while `useLoad` is given the action for
 * reading them and its result goes to the picker.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { useLoad } from '@/components/hooks/useLoad';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FormItem } from '@/components/inputs/FormItem';
import { PersonPicker } from '@/components/people/PersonPicker';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { getDSNguoiThucHien } from './actions';
import { namesOf, type TodoForm, validateTodo } from './rules';

/**
 * Taken from the to-do's form type, so the names and types of these fields can't drift apart from
 * it.
 */
export type Job = Pick<
  TodoForm,
  'tenViec' | 'nguoiThucHien' | 'thoiGianBatDau' | 'thoiGianKetThuc' | 'thoiGianLam1Ngay'
>;

/**
 * The ids are minutes, as the names show: 120 stands for two hours. The chosen id itself is
 * reported as `thoiGianLam1Ngay`, so changing an id changes the value that is stored.
 */
const workTimes = [
  { id: 30, name: '30 phút' },
  { id: 60, name: '1 giờ' },
  { id: 120, name: '2 giờ' },
  { id: 240, name: '4 giờ' },
  { id: 480, name: '8 giờ' },
];

interface Props {
  /**
   * The end is checked against this object on each render, so its error appears or goes as soon as
   * the parent passes changed values.
   */
  job: Job;
  onChange: (changed: Partial<Job>) => void;
  /** Error of the title; errors of the end are shown at once. */
  refusal?: string;
  /** Says why when the user may not choose who does it. */
  mayAssign?: () => boolean;
}

/** What a to-do and its child jobs have in common: what is to be done, by whom and when. */
export function JobFields({ job, onChange, refusal, mayAssign }: Props) {
  const { users } = useAppSelector(state => state.TodoDetailReducer);
  const read = useLoad(getDSNguoiThucHien(), { reloads: false });
  // The picker is mounted after the other fields and is opened through this handle; the field for
  // the people only shows their names.
  const picker = useRef<SelectHandle>(null);
  const texts = Strings.screens.todo;
  const choose = () => {
    // Without `mayAssign` the picker simply opens. With it, a false result keeps the picker
    // closed, and the function has to tell the user why, as nothing is shown here. It is called on
    // each press, so the answer may change between presses.
    if (!mayAssign || mayAssign()) picker.current?.showModal();
  };
  return (
    <View style={styles.fields}>
      <FormItem error={refusal}>
        <AppTextInput
          inputProps={{
            value: job.tenViec,
            // Reports the text just as it was typed; nothing is trimmed or refused here.
            onChangeText: tenViec => onChange({ tenViec }),
            placeholder: 'Tên công việc (bắt buộc)',
            autoCorrect: false,
            multiline: true,
            style: styles.title,
          }}
        />
      </FormItem>
      <SelectField label={texts.nguoiThucHien} value={namesOf(job.nguoiThucHien)} onPress={choose} />
      <DateTimeField
        required
        label={texts.thoiGianBatDau}
        value={job.thoiGianBatDau}
        onChange={thoiGianBatDau => onChange({ thoiGianBatDau })}
        step={15}
      />
      <FormItem error={validateTodo(job).end}>
        <DateTimeField
          required
          label={texts.thoiGianKetThuc}
          value={job.thoiGianKetThuc}
          onChange={thoiGianKetThuc => onChange({ thoiGianKetThuc })}
          step={15}
        />
      </FormItem>
      <ChoiceChips
        label={texts.timePerDay}
        entries={workTimes}
        isChosen={id => id === job.thoiGianLam1Ngay}
        onPress={thoiGianLam1Ngay => onChange({ thoiGianLam1Ngay })}
      />
      <PersonPicker
        required
        ref={picker}
        title={texts.userModal}
        searchPlaceholder={texts.findUser}
        items={users}
        read={read}
        chosen={job.nguoiThucHien}
        onConfirm={nguoiThucHien => onChange({ nguoiThucHien })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaleSize(12) },
  title: { height: scaleSize(84), paddingVertical: scaleSize(10), textAlignVertical: 'top' },
});
