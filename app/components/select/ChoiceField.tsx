import { type ReactNode, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { unknownText } from '../hooks/useFetch';
import type { Clearing } from './clearing';
import { type Entries, useEntriesRead } from './entries';
import { SelectField } from './SelectField';
import { type SelectHandle, SelectModal } from './SelectModal';

interface Options<T> {
  label: string;
  /** Title of the list, in place of the label. */
  title?: string;
  value?: T | null;
  /**
   * ID of the chosen entry, if the screen doesn't have the entry itself. The field says so while the entries
   * are loading.
   */
  chosenId?: string | number | null;
  idOf: (entry: T) => string | number;
  textOf: (entry: T) => string;
  onChange: (entry: T) => void;
  /** Greys out an entry. `onChange` is still called, and has to tell the user why the entry can't be chosen. */
  isOff?: (entry: T) => boolean;
  /** Groups the entries under this heading. */
  sectionOf?: (entry: T) => string;
  /** What the field says before there is a choice. */
  placeholder?: string;
  /** Calls `onChange` also if the user picks the chosen entry again, for example to reload it. */
  repeats?: boolean;
  /** In place of the field, such as a button in a title bar. */
  renderField?: (text: string, open: () => void) => ReactNode;
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** If there are no entries, only the current choice is offered. */
type Props<T> = Options<T> & Entries<T> & Clearing;

/** Field with a list of choices. Picking the chosen entry again keeps it; a button for `onClear` takes it back. */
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
  // Without a `chosenId` nothing is chosen, not even an entry without an ID.
  const held = value ?? (chosenId == null ? undefined : items?.find(entry => idOf(entry) === chosenId));
  const chosen = held == null ? [] : [held];
  const entriesRead = useEntriesRead(items, read);
  // Leaves out entries without a text, which some back ends return.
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
