import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { AppTextInput } from '../inputs/AppTextInput';
import { FormItem } from '../inputs/FormItem';
import { useUnsaved } from '../unsaved/unsaved';
import { BottomSheet } from './BottomSheet';

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** What the text belongs to, where one sheet serves several records. */
  about?: string | number;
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
 * mistake or its sending failed.
 */
export function TextSheet({ visible, onClose, title, about, text: saved = '', onSave, ...field }: Props) {
  const [draft, setDraft] = useState({ about, saved, text: saved, handedOver: false });
  const isOurs = draft.about === about && draft.saved === saved;
  useUnsaved(isOurs && draft.text !== saved && !draft.handedOver);
  const hand = async (text: string) => {
    const sent = { about, saved, text, handedOver: true };
    setDraft(sent);
    const isStored = await onSave(text);
    if (isStored === undefined) return;
    const next = { ...sent, text: isStored ? saved : text, handedOver: false };
    setDraft(held => (held === sent ? next : held));
  };
  return (
    <BottomSheet visible={visible} title={title} onClose={onClose}>
      <Field
        {...field}
        text={isOurs ? draft.text : saved}
        onChange={text => setDraft({ about, saved, text, handedOver: false })}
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
