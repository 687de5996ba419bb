import { useCallback, useRef, useState } from 'react';

/** State that outlasts what shows it: what happens to it goes on once that is closed, and `last` has what came of it. */
export function useStateWithRef<S>(first: () => S) {
  const [shown, setShown] = useState(first);
  const last = useRef(shown);
  const update = useCallback((event: (held: S) => S) => {
    const next = event(last.current);
    if (next === last.current) return;
    last.current = next;
    setShown(next);
  }, []);
  return [shown, update, last] as const;
}
