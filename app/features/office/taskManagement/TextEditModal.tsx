import { Keyboard, StyleSheet } from 'react-native';

import { PlainInput } from '@/components/inputs/PlainInput';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize, unframed } from '@/theme';

import { TaskFormModal } from './TaskFormModal';

/** A text and where it goes once edited. */
export interface EditedText {
  label: string;
  placeHolder: string;
  text: string;
  onSave: (text: string) => void;
}

interface Props extends EditedText {
  modalVisible: boolean;
  onClose: () => void;
}

/** Edits one text on a page of its own. */
export const TextEditModal = ({ label, placeHolder, text: saved, onSave, ...modal }: Props) => (
  <TaskFormModal
    {...modal}
    title={label}
    initial={{ text: saved }}
    titleRight={Strings.common.buttonSave}
    onSave={({ text }) => onSave(text)}
  >
    {({ text }, change) => (
      <PlainInput
        style={styles.input}
        value={text}
        onChangeText={changed => change({ text: changed })}
        placeholder={placeHolder}
        placeholderTextColor={AppColors.greyMVA}
        aria-label={placeHolder}
        autoFocus
        multiline
        submitBehavior="blurAndSubmit"
        onSubmitEditing={Keyboard.dismiss}
        returnKeyType="done"
        autoCorrect={false}
        autoComplete="off"
      />
    )}
  </TaskFormModal>
);

const styles = StyleSheet.create({
  input: {
    ...AppTexts.body,
    flex: 1,
    ...unframed,
    padding: scaleSize(20),
    textAlignVertical: 'top',
  },
});
