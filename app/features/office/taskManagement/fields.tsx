/*
 * Supplies the parts of a form: a scrolling page, a text input, a box that opens a choice, and a
 * date and time field built on that box. The caller owns the values: each field shows what it is
 * given and reports changes through a callback. The only state here is whether the date sheet is
 * open.
 */
import { type PropsWithChildren, useState } from 'react';

import { DateTimeSheet } from '@/components/dates/DateTimeSheet';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { SelectField } from '@/components/select/SelectField';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { type Day, formatDate } from '@/utils/dates';

/** The fields of the forms for new tasks and requests. */

export const FormPage = ({ children }: PropsWithChildren) => (
  <FormScrollView contentContainerStyle={commonStyles.form}>{children}</FormScrollView>
);

interface FieldProps {
  label: string;
  placeHolder: string;
}

interface TextProps extends FieldProps {
  value: string;
  onChangeText: (text: string) => void;
}

export const LabeledTextField = ({ label, placeHolder, value, onChangeText }: TextProps) => (
  <AppTextInput
    label={label}
    inputProps={{ value, onChangeText, placeholder: placeHolder, autoCorrect: false }}
  />
);

interface ChoiceProps extends FieldProps {
  /** Empty before there is a choice. */
  text: string | undefined;
  onPress: () => void;
}

/**
 * `||` instead of `??` makes an empty string fall back to the placeholder as well, which is what
 * joining the names of no people gives.
 */
export const ChoiceBox = ({ text, placeHolder, ...field }: ChoiceProps) => (
  <SelectField {...field} value={text || placeHolder} stacked />
);

interface MomentProps extends FieldProps {
  value: Day | null;
  onChange: (moment: Day) => void;
}

/**
 * The label names the box and is also the title of the sheet.
 */
export function MomentField({ value, onChange, ...field }: MomentProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <ChoiceBox {...field} text={formatDate(value, 'DD/MM/YYYY HH:mm:ss')} onPress={() => setOpen(true)} />
      <DateTimeSheet visible={open} title={field.label} onClose={() => setOpen(false)} onChange={onChange} />
    </>
  );
}
