import { useCallback, useRef, useState } from 'react';

/**
 * State that outlives its component: it can still be updated after unmounting, and `last` holds the newest
 * value.
 */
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
