/*
 * Provides the parts from which a task or request screen is put together: title, description,
 * status, people, originating request and times. Each part shows a value it gets through its props
 * and opens a modal or sheet when pressed. The new value leaves through a callback; the parts hold
 * no copy of it, so the display changes only when the parent passes the value back in. Text and
 * time parts open their modal with a local flag, the selecting ones by calling `showModal` on a
 * ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DateTimeSheet } from '@/components/dates/DateTimeSheet';
import { Icon } from '@/components/icons/Icon';
import type { NhanSuItem } from '@/components/people/PersonRow';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';

import { SelectParentTaskModal } from './parentTask';
import { SelectPeopleModal } from './people';
import { namesOf, statusOptions } from './rules';
import { Section } from './Section';
import { type EditedText, TextEditModal } from './TextEditModal';
import type { StatusMainScreen, StatusOption, StatusSelectPeople } from './types';

/**
 * The props go on to the modal as they came, so whatever `EditedText` carries for saving is dealt
 * with there and not here. Only the visibility is added.
 */
export function TaskTitleField(edited: EditedText) {
  const { label, text } = edited;
  const [editing, setEditing] = useState(false);
  return (
    <>
      <TouchableOpacity onPress={() => setEditing(true)} role="button" aria-label={`${label}: ${text}`}>
        <Text style={styles.title}>{text}</Text>
      </TouchableOpacity>
      <TextEditModal {...edited} modalVisible={editing} onClose={() => setEditing(false)} />
    </>
  );
}

/**
 * An empty description shows the placeholder in the section. The modal still gets the untouched
 * props, so the placeholder isn't passed to it as text.
 */
export function DescriptionSection(edited: EditedText) {
  const { label, placeHolder, text } = edited;
  const [editing, setEditing] = useState(false);
  return (
    <Section
      icon="document-text-outline"
      label={label}
      action={Strings.screens.TaskManagement.detailTask.btnEdit}
      onPress={() => setEditing(true)}
      text={text || placeHolder}
    >
      <TextEditModal {...edited} modalVisible={editing} onClose={() => setEditing(false)} />
    </Section>
  );
}

/**
 * `status` tells whether the options for tasks or those for requests are offered; `selectedStatus`
 * is the one that holds now.
 */
interface StatusProps {
  label: string;
  status: StatusMainScreen;
  selectedStatus: StatusOption;
  onChange: (status: StatusOption) => void;
}

/**
 * The single status is wrapped in a list because the modal works with several selected items.
 * Options are compared by id and not by object, so a status with id 2 ticks the option with id 2
 * even if they are separate objects.
 */
export function TaskStatusSection({ label, status, selectedStatus, onChange }: StatusProps) {
  const select = useRef<SelectHandle>(null);
  return (
    <Section
      icon="timer-outline"
      label={label}
      value={selectedStatus.name}
      onPress={() => select.current?.showModal()}
    >
      <SelectModal
        ref={select}
        title={label}
        items={statusOptions(status)}
        renderItemText={({ name }) => name}
        selectedItems={[selectedStatus]}
        checkSelected={(held, { id }) => held.some(option => option.id === id)}
        // A tap on the present one keeps it.
        onSelected={(_, option) => onChange(option)}
      />
    </Section>
  );
}

interface PeopleProps {
  label: string;
  status: StatusSelectPeople;
  people: NhanSuItem[];
  onChange: (people: NhanSuItem[]) => void;
}

/** One name stands beside the heading, several below it. */
export function PeopleSection({ label, status, people, onChange }: PeopleProps) {
  const picker = useRef<SelectHandle>(null);
  // Decides the icon and where the names go. The place that isn't used gets undefined, so the
  // names aren't shown twice.
  const isOne = status === 'ASSIGNEE';
  return (
    <Section
      icon={isOne ? 'person-outline' : 'people-outline'}
      label={label}
      value={isOne ? namesOf(people) : undefined}
      text={isOne ? undefined : namesOf(people)}
      onPress={() => picker.current?.showModal()}
    >
      <SelectPeopleModal ref={picker} status={status} chosen={people} onChange={onChange} />
    </Section>
  );
}

interface RequestProps {
  label: string;
  request: string;
  onChange: (request: string) => void;
}

/** The request a task comes from. */
export function TaskRequestSection({ label, request, onChange }: RequestProps) {
  // The picker hands over a whole task, of which only the name is kept. If it hands over nothing,
  // the request becomes an empty string, so the parent has a string in either case.
  const picker = useRef<SelectHandle>(null);
  return (
    <Section
      icon="help-circle-outline"
      label={label}
      text={request}
      onPress={() => picker.current?.showModal()}
    >
      <SelectParentTaskModal
        ref={picker}
        title={label}
        onChange={chosen => onChange(chosen?.taskName ?? '')}
      />
    </Section>
  );
}

/**
 * The names double as prop names and as keys of the prompts, so a time, its prompt and the value
 * reported to `onChange` are all found by the same word.
 */
type End = 'startTime' | 'endTime';

/**
 * Both times are required strings; an empty one means that the time isn't set yet.
 */
interface TimeProps extends Record<End, string> {
  label: string;
  onChange: (end: End, moment: Day) => void;
}

/**
 * After `label` and `onChange` are taken out, `times` holds just the two strings, which can then
 * be looked up by end.
 */
export function TaskTimeSection({ label, onChange, ...times }: TimeProps) {
  // One sheet serves both ends, so this remembers which was pressed. It gives the sheet its title
  // and tells `onChange` which end the moment belongs to. It keeps its value when the sheet
  // closes.
  const [asked, setAsked] = useState<End>('startTime');
  const [open, setOpen] = useState(false);
  const { titleStartTime, titleEndTime } = Strings.screens.TaskManagement.detailTask;
  const prompts = { startTime: titleStartTime, endTime: titleEndTime };
  // A plain function that returns elements, not a component: it is called twice in the markup and
  // must not use hooks of its own. An end without a time shows its prompt in the ordinary body
  // style.
  const draw = (end: End) => (
    <TouchableOpacity
      style={styles.time}
      onPress={() => {
        // Both updates are made in one press handler, so React renders them together and the sheet
        // opens with the title of the pressed end.
        setAsked(end);
        setOpen(true);
      }}
      role="button"
      aria-label={`${prompts[end]}: ${times[end]}`}
    >
      <Text style={times[end] ? styles.known : AppTexts.body}>{times[end] || prompts[end]}</Text>
    </TouchableOpacity>
  );
  return (
    <Section icon="calendar-outline" label={label}>
      <View style={styles.times}>
        {draw('startTime')}
        <Icon name="arrow-forward" size={20} color={AppColors.secondary2} />
        {draw('endTime')}
      </View>
      <DateTimeSheet
        visible={open}
        title={prompts[asked]}
        onClose={() => setOpen(false)}
        onChange={moment => onChange(asked, moment)}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  title: { ...AppTexts.title, paddingVertical: scaleSize(8) },
  times: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  time: { justifyContent: 'center', minHeight: scaleSize(44) },
  known: font(14, 'medium', AppColors.deepAccent),
});
