import { keepLocalUpdates } from '@/services/response/localUpdates';
import { sentCache } from '@/services/sentCache';

import type { ChangeableSection, ProfileSection } from './types';

type Type = ChangeableSection['type'];

const entriesOf = (sections: readonly ProfileSection[], type: Type) =>
  sections.flatMap(section => (section.type === type ? (section.data as { id: number }[]) : []));

/** Saved entries by type and ID, as some back ends return nothing but the ID of an entry. */
const entries = sentCache<object>('profile entry');
export const keepEdited = (type: Type, id: number, entry: object) => entries.keep([type, id], entry);

interface Added {
  type: Type;
  entry: object;
  /** The record before the entry was added, to find the new ID, which the response lacks. */
  before: readonly ProfileSection[];
}
/** Added entries by person, kept until that person's record has reloaded. */
const additions = sentCache<Added | undefined>('added profile entry');
export const keepAdded = additions.keep;

/** A person's record from a response; what it lacks of entries that were saved on this phone is filled in. */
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
