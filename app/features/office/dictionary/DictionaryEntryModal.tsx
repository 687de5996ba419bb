/*
 * Lets the user enter or change a dictionary word in a sheet that is open as long as it is given
 * one. The outer component settles visibility and title, and mounts the form only together with a
 * word. The form keeps its input in `useForm`, has it checked by `validateWord` and sends the
 * action that the caller's `onSave` returns. Closing is up to the caller, who has to take the word
 * away.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import { AppTexts, scaleSize } from '@/theme';

import { typesToFileUnder, validateWord } from './rules';
import type { DictionaryEntry, DictionaryType, DictionaryWord } from './types';

interface FieldsProps {
  /** Has an id where it is in the dictionary already. */
  word: DictionaryWord | DictionaryEntry;
  /**
   * The full list, used for checking and for finding the current type; the choice itself offers
   * only what `typesToFileUnder` leaves.
   */
  listTypes: readonly DictionaryType[];
  /** Returns the action that saves the word; `known` comes from `useForm`. */
  onSave: (word: DictionaryWord | DictionaryEntry, known: readonly DictionaryWord[]) => AppAction;
}

interface Props extends Omit<FieldsProps, 'word'> {
  /** The word to enter or change; the sheet is open while there is one. */
  word: FieldsProps['word'] | undefined;
  /**
   * Only reports the wish to close; the sheet has no open state of its own.
   */
  onExitModal: () => void;
}

/** Keeps what is entered until the back end has taken it. */
export function DictionaryEntryModal({ word, onExitModal, ...fields }: Props) {
  // Having an id decides the title. While there is no word, it is the one for adding.
  const { titleAdd, titleEdit } = Strings.screens.dictionary.modal;
  return (
    <BottomSheet
      visible={word !== undefined}
      onClose={onExitModal}
      title={word && 'id_Dictionary' in word ? titleEdit : titleAdd}
    >
      {word && <Fields word={word} {...fields} />}
    </BottomSheet>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: `useForm` needs a word, and
 * the sheet may have none.
 */
function Fields({ word, listTypes, onSave }: FieldsProps) {
  // Empty means that there is nothing to show.
  const [error, setError] = useState('');
  const { value, change, sending, submit } = useForm(word, {
    newest: word,
    about: 'id_Dictionary' in word ? word.id_Dictionary : 'new',
    validate: entered => validateWord(entered, listTypes),
    tell: setError,
    // Clears the last error first, so that it doesn't stay on screen during a new attempt.
    send: (entered, _, known) => {
      setError('');
      return onSave(entered, known);
    },
  });
  const texts = Strings.screens.dictionary.modal;
  return (
    <View style={styles.fields}>
      <AppTextInput
        label={texts.engText}
        inputProps={{
          value: value.engWord,
          onChangeText: engWord => change({ engWord }),
          autoCorrect: false,
        }}
      />
      <AppTextInput
        label={texts.viText}
        inputProps={{
          value: value.vnWord,
          onChangeText: vnWord => change({ vnWord }),
          multiline: true,
          style: styles.meaning,
        }}
      />
      <ChoiceField
        required
        label="Ngành"
        items={typesToFileUnder(listTypes)}
        value={listTypes.find(({ id_Dictionary_Type }) => id_Dictionary_Type === value.idTypeOfDic)}
        idOf={({ id_Dictionary_Type }) => id_Dictionary_Type}
        textOf={({ name }) => name}
        onChange={({ id_Dictionary_Type }) => change({ idTypeOfDic: id_Dictionary_Type })}
        placeholder={texts.placeHolderTypeOfDic}
      />
      {error !== '' && (
        <Text style={styles.error} role="alert">
          Lỗi: {error}
        </Text>
      )}
      <AppButton label={Strings.common.buttonSave} role="do" disabled={sending} onPress={() => submit()} />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: scaleSize(12) },
  meaning: { height: scaleSize(110), paddingTop: scaleSize(12), textAlignVertical: 'top' },
  error: AppTexts.alarm,
});
