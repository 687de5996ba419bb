import { type ReactNode, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { unknownText } from '../hooks/useFetch';
import type { Clearing } from './clearing';
import { type Entries, useEntriesRead } from './entries';
import { SelectField } from './SelectField';
import { type SelectHandle, SelectModal } from './SelectModal';

interface Options<T> {
  label: string;
  /** Of the list, where the label doesn't serve. */
  title?: string;
  value?: T | null;
  /** In place of `value` where only its id is held: as long as its entry isn't loaded, the field says so. */
  chosenId?: string | number | null;
  idOf: (entry: T) => string | number;
  textOf: (entry: T) => string;
  onChange: (entry: T) => void;
  /** Drawn in grey: `onChange` tells why it can't be chosen. */
  isOff?: (entry: T) => boolean;
  /** Groups the entries under this heading. */
  sectionOf?: (entry: T) => string;
  /** What the field says before there is a choice. */
  placeholder?: string;
  /** Picking the chosen entry again reports it too: the way to load it anew. */
  repeats?: boolean;
  /** In place of the field, such as a button in a title bar. */
  renderField?: (text: string, open: () => void) => ReactNode;
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** While there are no entries, the present choice is the only one. */
type Props<T> = Options<T> & Entries<T> & Clearing;

/** A field with its list of choices. Picking the chosen one again keeps it: that isn't what takes it back. */
export function ChoiceField<T>({
  label,
  title = label,
  items,
  read,
  value,
  chosenId,
  idOf,
  textOf,
  onChange,
  isOff,
  sectionOf,
  placeholder = 'Chưa chọn',
  repeats = false,
  onClear,
  renderField,
  stacked,
  style,
}: Props<T>) {
  const select = useRef<SelectHandle>(null);
  // An entry that came without its id isn't chosen for that.
  const held = value ?? (chosenId == null ? undefined : items?.find(entry => idOf(entry) === chosenId));
  const chosen = held == null ? [] : [held];
  const entriesRead = useEntriesRead(items, read);
  // Not every back end names them all: a line without a text is no choice.
  const named = items?.filter(textOf);
  const offered = named?.length ? named : chosen;
  const missing = chosenId == null ? placeholder : unknownText({ state: entriesRead?.state ?? 'loaded' });
  const text = held == null ? missing : textOf(held);
  const open = () => select.current?.showModal();
  return (
    <>
      {renderField ? (
        renderField(text, open)
      ) : (
        <SelectField label={label} value={text} onPress={open} stacked={stacked} style={style} />
      )}
      <SelectModal
        ref={select}
        title={title || placeholder}
        items={offered}
        read={entriesRead}
        renderItemText={textOf}
        selectedItems={chosen}
        isOff={isOff}
        sectionOf={sectionOf}
        onClear={held == null && chosenId == null ? undefined : onClear}
        checkSelected={([other], entry) => other !== undefined && idOf(other) === idOf(entry)}
        onSelected={(selection, entry) => (repeats || selection.length) && onChange(entry)}
        allowSearch={offered.length > 10}
      />
    </>
  );
}
