import { useState } from 'react';

/**
 * The text a list is searched by, and the props for its `SearchHeader`. It takes effect when submitted or at each
 * keystroke; clearing and cancelling always do.
 */
export function useSearch(when: 'submit' | 'type') {
  const [search, setSearch] = useState('');
  const change = (text: string) => {
    if (when === 'type' || text === '') setSearch(text);
  };
  return {
    search,
    props: { needSearch: true, onChangeText: change, onSearch: setSearch, onCancel: () => setSearch('') },
  };
}
