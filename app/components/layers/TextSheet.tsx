import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { AppTextInput } from '../inputs/AppTextInput';
import { FormItem } from '../inputs/FormItem';
import { useUnsaved } from '../unsaved/unsaved';
import { useKeeping, useKept } from '../unsaved/useKept';
import { BottomSheet } from './BottomSheet';

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** The record and, where that takes several, the step that the text belongs to. */
  about: unknown;
  /** What is there already. */
  text?: string;
  label?: string;
  placeholder: string;
  longest?: number;
  multiline?: boolean;
  /** Why it can't be taken as it stands. */
  refuse?: (text: string) => string | undefined;
  button: string;
  /** Of the button, where its colour is settled elsewhere. */
  fill?: string;
  /** Where it is sent, it resolves to whether it was stored. */
  onSave: (text: string) => void | Promise<boolean>;
  /** Above the field, such as texts that are often needed. */
  renderOffers?: (text: string, choose: (text: string) => void) => ReactNode;
}

/**
 * Asks for one text, such as the reason of a refusal. What was typed waits there when the sheet was closed by
 * mistake or its sending failed, also after the screen was left.
 */
export function TextSheet(props: Props) {
  const asked = JSON.stringify([props.about]);
  const [record, setRecord] = useState<string>();
  // While it goes down, most users of it don't know any more what it was about.
  if (props.visible && record !== asked) setRecord(asked);
  return record && <SheetOfRecord {...props} key={record} about={record} />;
}

interface Draft {
  saved: string;
  text: string;
}

function SheetOfRecord({ visible, onClose, title, about, text: saved = '', onSave, ...field }: Props) {
  const { found, place } = useKept<Draft>(title, about);
  const [draft, setDraft] = useState<Draft>(found ?? { saved, text: saved });
  const [handedOver, setHandedOver] = useState<Draft>();
  const isOurs = draft.saved === saved;
  const unsaved = isOurs && draft.text !== saved && draft !== handedOver;
  useUnsaved(unsaved);
  const keep = useKeeping<Draft>(place, { entered: unsaved ? draft : undefined });
  const hand = async (text: string) => {
    const sent = { saved, text };
    setDraft(sent);
    setHandedOver(sent);
    const isStored = await onSave(text);
    if (isStored === undefined) return;
    if (!isStored) keep(sent);
    setDraft(held => (held === sent && isStored ? { saved, text: saved } : held));
    setHandedOver(undefined);
  };
  return (
    <BottomSheet visible={visible} title={title} onClose={onClose}>
      <Field
        {...field}
        text={isOurs ? draft.text : saved}
        onChange={text => setDraft({ saved, text })}
        onSave={text => void hand(text)}
      />
    </BottomSheet>
  );
}

type FieldProps = Omit<Props, 'visible' | 'title' | 'onClose' | 'about' | 'text' | 'onSave'> & {
  text: string;
  onSave: (text: string) => void;
  onChange: (text: string) => void;
};

function Field({
  text,
  onChange,
  label,
  placeholder,
  longest,
  multiline,
  refuse,
  button,
  fill,
  onSave,
  renderOffers,
}: FieldProps) {
  const [tried, setTried] = useState(false);
  const refusal = refuse?.(text);
  const save = () => {
    setTried(true);
    if (!refusal) onSave(text);
  };
  return (
    <View style={styles.sheet}>
      {renderOffers?.(text, onChange)}
      <FormItem refusal={tried ? refusal : undefined}>
        <AppTextInput
          label={label}
          inputProps={{
            value: text,
            onChangeText: onChange,
            placeholder,
            maxLength: longest,
            autoFocus: true,
            autoCorrect: false,
            ...(multiline ? { multiline, style: styles.lines } : { onSubmitEditing: save }),
          }}
        />
      </FormItem>
      <AppButton label={button} role="do" fill={fill} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: scaleSize(14) },
  lines: { height: scaleSize(110), paddingTop: scaleSize(12), textAlignVertical: 'top' },
});
