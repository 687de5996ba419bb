import type { Position } from './types';

/** What the user has changed of a line's positions: the others may be changed by colleagues meanwhile. */
export interface PositionEdits {
  /** By `soTT`. */
  changed: Record<number, Partial<Position>>;
  /** They get their numbers behind those that are stored. */
  added: Omit<Position, 'soTT'>[];
}
export const noEdits: PositionEdits = { changed: {}, added: [] };

const lastOf = (stored: readonly Position[]) => Math.max(0, ...stored.map(({ soTT }) => soTT));

export const withEdits = (stored: readonly Position[], { changed, added }: PositionEdits): Position[] => [
  ...stored.map(position => ({ ...position, ...changed[position.soTT] })),
  ...added.map((position, place) => ({ ...position, soTT: lastOf(stored) + place + 1 })),
];

export const withEdit = (
  { changed, added }: PositionEdits,
  stored: readonly Position[],
  { soTT }: Position,
  fields: Partial<Position>,
): PositionEdits =>
  soTT > lastOf(stored)
    ? {
        changed,
        added: added.map((one, place) => (lastOf(stored) + place + 1 === soTT ? { ...one, ...fields } : one)),
      }
    : { changed: { ...changed, [soTT]: { ...changed[soTT], ...fields } }, added };

/** Without a position that isn't stored yet. */
export const withoutAdded = (
  { changed, added }: PositionEdits,
  stored: readonly Position[],
  { soTT }: Position,
): PositionEdits => ({ changed, added: added.filter((_, place) => lastOf(stored) + place + 1 !== soTT) });

/** What is stored by now, with them. A machine that is added stands there already where an answer got lost. */
export function toStore(newest: readonly Position[], { changed, added }: PositionEdits) {
  const placed = (card: string) => newest.find(({ soTheTaiSan }) => soTheTaiSan === card);
  const there = added.flatMap(position => {
    const stored = placed(position.soTheTaiSan);
    return stored ? [[stored.soTT, position] as const] : [];
  });
  return withEdits(newest, {
    changed: { ...changed, ...Object.fromEntries(there) },
    added: added.filter(({ soTheTaiSan }) => !placed(soTheTaiSan)),
  });
}
