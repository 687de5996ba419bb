import { useEffect, useRef, useState } from 'react';

import { reloadShown } from '@/store/shown';

const PAUSE = 1000;

/**
 * Joins letters with their tone marks: some keyboards send them separately, and the back end wouldn't find such
 * a text.
 */
const searchFor = (text: string) => text.trim().normalize('NFC');

/**
 * Search text of a list, and the props for its `SearchHeader`. `when` says when typing takes effect: on submit,
 * at each keystroke, or in the first pause. Submitting, clearing and cancelling always take effect at once.
 * Spaces around the text are removed, as keyboards add one after each word.
 */
export function useSearch(when: 'submit' | 'type' | 'pause') {
  const [search, setSearch] = useState('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  const apply = (text: string) => {
    clearTimeout(pause.current);
    setSearch(searchFor(text));
  };
  const change = (text: string) => {
    if (when === 'type' || text === '') return apply(text);
    if (when === 'submit') return;
    clearTimeout(pause.current);
    pause.current = setTimeout(apply, PAUSE, text);
  };
  /** Submitting an unchanged search reloads the list, for example after a failure. */
  const submit = (text: string) => (searchFor(text) === search ? reloadShown() : apply(text));
  return {
    search,
    props: { needSearch: true, onChangeText: change, onSearch: submit, onCancel: () => apply('') },
  };
}

/** A search that stays in force, also when its field is folded, until another or an empty one is submitted. */
export function useKeptSearch() {
  const [search, setSearch] = useState('');
  const submit = (text: string) => {
    if (searchFor(text) === search) reloadShown();
    else setSearch(searchFor(text));
  };
  return { search, props: { needSearch: true, keepsSearch: true, inForce: search, onSearch: submit } };
}
