/*
 * Collects the dates of a new plan and a list of choices that the caller defines, checks them, and
 * sends them as text and ids. The form holds whole options, because the fields need a name to
 * show, and they are cut down to their ids when sent. The component is generic over the keys of
 * the choices, so a chosen value, its error and the id sent all go by the same key.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import { type FormErrors, useForm } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';
import { FormScrollView } from '@/platform/keyboard';
import type { AppAction } from '@/store/createReducer';
import { commonStyles } from '@/theme';
import type { Day } from '@/utils/dates';
import type { RecordId } from '@/utils/recordId';

interface Option {
  id: string | number;
  name: string;
}

/** A field of the plan besides its dates, such as the branch. */
type PlanChoice<Key extends string> = Entries<Option> & {
  /**
   * Must be unique among the choices and other than 'days', which is the error key of the dates.
   */
  key: Key;
  label: string;
  placeholder: string;
  /** Message if nothing was chosen; missing for optional fields. */
  refusal?: string;
};

export interface PlanDays {
  /** DD/MM/YYYY. */
  tuNgay: string;
  denNgay: string;
}

interface Props<Key extends string> {
  /** Key of the draft: the month of the list, and the group. */
  about: RecordId;
  /** Initial date of the plan. */
  day: Day;
  choices: PlanChoice<Key>[];
  /**
   * May return nothing, where the caller has no action to dispatch.
   */
  send: (days: PlanDays, chosen: Partial<Record<Key, Option['id']>>) => AppAction | void;
}

const DAY = 'DD/MM/YYYY';

/** What a new plan is about; its criteria are chosen after it. */
export function PlanForm<Key extends string>({ about, day, choices, send }: Props<Key>) {
  // Both dates begin on the given day, so an untouched form describes a plan of a single day.
  const { value, change, errors, sending, submit } = useForm(
    () => ({ from: day, to: day, chosen: {} as Partial<Record<Key, Option>> }),
    {
      about,
      // All checks run before the result is returned, so the user sees every problem at once.
      validate: ({ from, to, chosen }) => {
        const found: FormErrors = {};
        // Compared by day, so times don't count: 5 May to 5 May passes, 6 May to 5 May is refused.
        // The message appears at the end date.
        if (from.isAfter(to, 'day')) found.days = 'Ngày bắt đầu lớn sau ngày kết thúc';
        // A choice without a refusal is optional and is passed over here; the same property
        // decides below whether its field can be cleared.
        for (const { key, refusal } of choices) if (refusal && !chosen[key]) found[key] = refusal;
        return found;
      },
      // With a branch chosen as { id: 7, name: 'X' } under the key 'branch', the caller gets {
      // branch: 7 }. A choice left open keeps its key, with undefined as its value.
      send: ({ from, to, chosen }) =>
        send(
          { tuNgay: from.format(DAY), denNgay: to.format(DAY) },
          Object.fromEntries(choices.map(({ key }) => [key, chosen[key]?.id])) as Partial<
            Record<Key, Option['id']>
          >,
        ),
    },
  );
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <PeriodField
          required
          kind="day"
          label="Ngày bắt đầu"
          value={value.from}
          onChange={from => change({ from })}
        />
        <FormItem error={errors.days}>
          <PeriodField
            required
            kind="day"
            label="Ngày kết thúc"
            value={value.to}
            onChange={to => change({ to })}
          />
        </FormItem>
        {choices.map(({ key, refusal, ...choice }) => (
          <FormItem key={key} error={errors[key]}>
            <ChoiceField<Option>
              {...choice}
              value={value.chosen[key]}
              idOf={({ id }) => id}
              textOf={({ name }) => name}
              onChange={option => change(held => ({ chosen: { ...held.chosen, [key]: option } }))}
              {...(refusal
                ? { required: true }
                : { onClear: () => change(held => ({ chosen: { ...held.chosen, [key]: undefined } })) })}
            />
          </FormItem>
        ))}
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'OK', disabled: sending, onPress: () => submit() }]} />
    </>
  );
}
