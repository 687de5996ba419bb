import { useCallback, useState } from 'react';

import { asList, type Told } from '@/utils/common';

/** Lines that were read, with what the user types into them. Reading them again brings new ones. */
export function useTypedLines<Line>(read: Told<Line>) {
  const [held, setHeld] = useState({ read, lines: [...asList(read)] });
  if (held.read !== read) setHeld({ read, lines: [...asList(read)] });
  const change = useCallback(
    (edit: (lines: Line[]) => Line[]) => setHeld(now => ({ ...now, lines: edit(now.lines) })),
    [],
  );
  return [held.lines, change] as const;
}
