import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppAction } from '@/store/createReducer';
import { scaleSize } from '@/theme';
import type { RecordId } from '@/utils/recordId';

import { AppButton } from '../buttons/AppButton';
import { useForm } from '../hooks/useForm';
import { AppTextInput } from '../inputs/AppTextInput';
import { FormItem } from '../inputs/FormItem';
import { BottomSheet } from './BottomSheet';

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Record that the text belongs to, and the step, if the record has several that need a text. */
  about: RecordId;
  /** Saved text to start with. */
  text?: string;
  label?: string;
  placeholder: string;
  longest?: number;
  multiline?: boolean;
  /** Returns why the text can't be accepted. */
  validate?: (text: string) => string | undefined;
  button: string;
  /** Colour of the button, in place of the usual one. */
  fill?: string;
  /**
   * Returns the action that sends the text, or nothing if the caller uses the text in another way. If the
   * response shows that nothing was saved, the caller calls `notStored`, and the text stays. `known`: the text
   * that the user started from, and those sent since without a response.
   */
  onSave: (text: string, notStored: () => void, known: string[]) => AppAction | void;
  /** Above the field, such as texts that are often needed. */
  renderOffers?: (text: string, choose: (text: string) => void) => ReactNode;
}

/** Asks for one text, such as the reason of a refusal. What was typed waits there when the sheet was closed by mistake. */
export const TextSheet = ({ visible, onClose, title, ...field }: Props) => (
  <BottomSheet visible={visible} title={title} onClose={onClose}>
    <Field {...field} key={JSON.stringify([field.about])} />
  </BottomSheet>
);

function Field({
  about,
  text: saved = '',
  label,
  placeholder,
  longest,
  multiline,
  validate,
  button,
  fill,
  onSave,
  renderOffers,
}: Omit<Props, 'visible' | 'title' | 'onClose'>) {
  const form = useForm(
    { text: saved },
    {
      about,
      name: 'text',
      keepDraft: true,
      validate: entered => {
        const refusal = validate?.(entered.text);
        return refusal ? { text: refusal } : undefined;
      },
      send: ({ text }, notStored, known) => {
        const action = onSave(
          text,
          notStored,
          known.map(version => version.text),
        );
        // The caller has the text now, so it no longer counts as unsaved.
        if (!action) form.setSaved({ text });
        return action;
      },
    },
  );
  const { text } = form.value;
  const type = (typed: string) => form.change({ text: typed });
  return (
    <View style={styles.sheet}>
      {renderOffers?.(text, type)}
      <FormItem error={form.errors.text}>
        <AppTextInput
          label={label}
          inputProps={{
            value: text,
            onChangeText: type,
            placeholder,
            maxLength: longest,
            autoFocus: true,
            autoCorrect: false,
            ...(multiline ? { multiline, style: styles.lines } : { onSubmitEditing: () => form.submit() }),
          }}
        />
      </FormItem>
      <AppButton label={button} role="do" fill={fill} disabled={form.sending} onPress={() => form.submit()} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: scaleSize(14) },
  lines: { height: scaleSize(110), paddingTop: scaleSize(12), textAlignVertical: 'top' },
});
