/*
 * Lets one topic or task be picked as the parent. The field shows the chosen name in a box and
 * opens the modal through a ref; the modal can also be used alone by a caller that holds its own
 * ref. The choice stays with the caller, coming in as `chosen` and going back through `onChange`.
 */
import { type Ref, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { AppTexts, scaleSize } from '@/theme';

import { parentTasks } from './examples';
import { ChoiceBox } from './fields';
import type { ParentTaskOption } from './types';

interface PickerProps {
  title?: string;
  /**
   * The modal works with lists, so this becomes a list of one, or an empty one. Options are
   * matched by `id`, so another object with the same id still shows as selected.
   */
  chosen?: ParentTaskOption;
  /** Nothing, when the chosen one is tapped again. */
  onChange: (chosen?: ParentTaskOption) => void;
}

/** Topics with the tasks below them; either can be chosen. */
export const SelectParentTaskModal = ({
  ref,
  title = Strings.screens.TaskManagement.modalAddQuick.titleParentTask,
  chosen,
  onChange,
}: PickerProps & { ref: Ref<SelectHandle> }) => (
  <SelectModal
    ref={ref}
    title={title}
    items={parentTasks}
    renderItemText={({ taskName }) => taskName}
    renderItem={({ taskName, isTopic }) => (
      <Text style={isTopic ? styles.topic : styles.task}>{taskName}</Text>
    )}
    selectedItems={chosen ? [chosen] : []}
    checkSelected={(held, { id }) => held.some(option => option.id === id)}
    onSelected={([option]) => onChange(option)}
    allowSearch
    startsWithSearch={false}
  />
);

export function ParentTaskField({
  label,
  placeHolder,
  ...choice
}: PickerProps & { label: string; placeHolder: string }) {
  // Null until the modal is mounted; `?.` makes a press do nothing in that case.
  const picker = useRef<SelectHandle>(null);
  return (
    <>
      <ChoiceBox
        label={label}
        placeHolder={placeHolder}
        text={choice.chosen?.taskName}
        onPress={() => picker.current?.showModal()}
      />
      <SelectParentTaskModal {...choice} ref={picker} />
    </>
  );
}

const styles = StyleSheet.create({
  topic: AppTexts.strong,
  task: { ...AppTexts.body, marginLeft: scaleSize(16) },
});
