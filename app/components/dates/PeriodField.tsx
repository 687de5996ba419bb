import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { formatDate } from '@/utils/dates';

import type { Clearing } from '../select/clearing';
import { SelectField } from '../select/SelectField';
import { type Bounds, type PeriodChoice, PeriodSheet } from './PeriodSheet';

type Props = PeriodChoice &
  Bounds &
  Clearing & {
    label: string;
    /** Title of the sheet, if it differs from the label. */
    title?: string;
    /** What the field says before there is a choice. */
    placeholder?: string;
    stacked?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** A day, month, year or range of days and the sheet to choose it. Closing that without a choice changes nothing. */
export function PeriodField({
  label,
  title = label,
  placeholder = 'Chưa chọn',
  stacked,
  style,
  ...period
}: Props) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <SelectField
        label={label}
        value={textOf(period) ?? placeholder}
        onPress={() => setOpen(true)}
        stacked={stacked}
        style={style}
      />
      <PeriodSheet {...period} visible={open} title={title} onClose={() => setOpen(false)} />
    </>
  );
}

const formats = { day: 'DD/MM/YYYY', month: 'MM/YYYY', year: 'YYYY' };

function textOf(choice: PeriodChoice): string | undefined {
  if (choice.kind !== 'range') return formatDate(choice.value, formats[choice.kind]) || undefined;
  const [first, last] = [choice.value?.from, choice.value?.to].map(day => formatDate(day, formats.day));
  if (!first || !last) return undefined;
  return first === last ? first : `${first}   ->   ${last}`;
}
