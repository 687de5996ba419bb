import { useState } from 'react';

/**
 * The record as it was when a sheet about it opened: `useAsOpened(check, refusing)`. What the user enters there
 * is about that version, also if the screen behind the sheet has been reloaded meanwhile. While the sheet is
 * closed, it is the current record.
 */
export function useAsOpened<R>(record: R, isOpen: boolean): R {
  const [held, hold] = useState({ record, isOpen });
  if (held.isOpen === isOpen) return isOpen ? held.record : record;
  hold({ record, isOpen });
  return record;
}
