import { withSent } from '@/store/sent';

import type { ChangeableSection, ProfileSection } from './types';

type Type = ChangeableSection['type'];

const entriesOf = (sections: readonly ProfileSection[], type: Type) =>
  sections.flatMap(section => (section.type === type ? (section.data as { id: number }[]) : []));

/** What was entered since the app was started, by type and id: not every back end tells more of an entry than its id. */
const sent = new Map<string, object>();
export const keepEdited = (type: Type, id: number, entry: object) => void sent.set(`${type} ${id}`, entry);

interface Added {
  maNS_ID: number;
  type: Type;
  entry: object;
  /** What the record showed by then: the reply doesn't tell the new id. */
  before: readonly ProfileSection[];
}
let added: Added | undefined;
export const keepAdded = (next: Added) => {
  added = next;
};

/** Somebody's record as it was read, with what was entered here wherever it tells nothing of that. */
export function withEntered(maNS_ID: number, sections: ProfileSection[]) {
  if (added?.maNS_ID === maNS_ID) {
    const { type, entry, before } = added;
    const known = entriesOf(before, type).map(({ id }) => id);
    const [one, ...others] = entriesOf(sections, type).filter(({ id }) => !known.includes(id));
    if (one && !others.length) keepEdited(type, one.id, entry);
    added = undefined;
  }
  return sections.map(section => {
    const data = section.data.map(entry => {
      const entered = 'id' in entry && sent.get(`${section.type} ${entry.id}`);
      return entered ? withSent(entry, {}, { ...entry, ...entered }) : entry;
    });
    return { ...section, data } as ProfileSection;
  });
}
