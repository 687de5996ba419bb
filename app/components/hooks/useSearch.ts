import { useEffect, useRef, useState } from 'react';

import { reloadShown } from '@/store/shown';

const PAUSE = 1000;

/** Some keyboards send a letter and its tone apart, which a server wouldn't find. */
const searchFor = (text: string) => text.trim().normalize('NFC');

/**
 * The text a list is searched by, and the props for its `SearchHeader`. It takes effect when submitted, at each
 * keystroke or in the first pause of typing; submitting, clearing and cancelling always do at once. Keyboards put a blank
 * behind a word, which no list would find.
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
  /** The same once more is another try, such as after a failure. */
  const submit = (text: string) => (searchFor(text) === search ? reloadShown() : apply(text));
  return {
    search,
    props: { needSearch: true, onChangeText: change, onSearch: submit, onCancel: () => apply('') },
  };
}

/** A search that stays in force, also when its field is folded, until another or an empty one is submitted. */
export function useKeptSearch() {
  const [search, setSearch] = useState('');
  const submit = (text: string) => (searchFor(text) === search ? reloadShown() : setSearch(searchFor(text)));
  return { search, props: { needSearch: true, keepsSearch: true, inForce: search, onSearch: submit } };
}
