import { keepLocalUpdates } from '@/services/response/localUpdates';
import { sentCache } from '@/services/sentCache';

import type { ChangeableSection, ProfileSection } from './types';

type Type = ChangeableSection['type'];

const entriesOf = (sections: readonly ProfileSection[], type: Type) =>
  sections.flatMap(section => (section.type === type ? (section.data as { id: number }[]) : []));

/** By type and id: not every back end tells more of an entry than its id. */
const entries = sentCache<object>('profile entry');
export const keepEdited = (type: Type, id: number, entry: object) => entries.keep([type, id], entry);

interface Added {
  type: Type;
  entry: object;
  /** What the record showed by then: the reply doesn't tell the new id. */
  before: readonly ProfileSection[];
}
/** By whose record it belongs to, until that is read again. */
const additions = sentCache<Added | undefined>('added profile entry');
export const keepAdded = additions.keep;

/** Somebody's record as it was read, with what was entered here wherever it tells nothing of that. */
export function withEntered(maNS_ID: number, sections: ProfileSection[]) {
  const added = additions.of(maNS_ID);
  if (added) {
    const { type, entry, before } = added;
    const known = entriesOf(before, type).map(({ id }) => id);
    const [one, ...others] = entriesOf(sections, type).filter(({ id }) => !known.includes(id));
    if (one?.id && !others.length) keepEdited(type, one.id, entry);
    additions.keep(maNS_ID, undefined);
  }
  return sections.map(section => {
    const data = section.data.map(entry => {
      const entered = 'id' in entry && entries.of([section.type, entry.id]);
      return entered ? keepLocalUpdates(entry, {}, { ...entry, ...entered }) : entry;
    });
    return { ...section, data } as ProfileSection;
  });
}
