import { useEffect, useRef, useState } from 'react';

const PAUSE = 400;

/**
 * The text a list is searched by, and the props for its `SearchHeader`. It takes effect when submitted, at each
 * keystroke, or once typing pauses; clearing and cancelling always do.
 */
export function useSearch(when: 'submit' | 'type' | 'pause') {
  const [search, setSearch] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const take = (text: string) => {
    clearTimeout(timer.current);
    setSearch(text);
  };
  const change = (text: string) => {
    if (when === 'type' || text === '') return take(text);
    clearTimeout(timer.current);
    if (when === 'pause') timer.current = setTimeout(() => setSearch(text), PAUSE);
  };
  return {
    search,
    props: { needSearch: true, onChangeText: change, onSearch: take, onCancel: () => take('') },
  };
}
