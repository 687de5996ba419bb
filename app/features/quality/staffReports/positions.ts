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

/** A machine stands at one position: a card that is entered a second time was scanned at the wrong place. */
export function refusePositions(stored: readonly Position[], edits: PositionEdits) {
  const positions = withEdits(stored, edits);
  const blank = positions.find(({ soTheTaiSan }) => !soTheTaiSan.trim());
  if (blank) return `Vị trí ${blank.soTT} chưa có số thẻ tài sản`;
  for (const { soTT, soTheTaiSan } of positions) {
    const isEntered = soTT > lastOf(stored) || edits.changed[soTT]?.soTheTaiSan !== undefined;
    const other = positions.find(one => one.soTT !== soTT && one.soTheTaiSan === soTheTaiSan);
    if (isEntered && other) return `Vị trí ${soTT}: thẻ ${soTheTaiSan} đã có ở vị trí ${other.soTT}`;
  }
}

/**
 * What is stored by now, with them. A machine that is added stands there already where an answer got lost; a position that
 * a colleague has taken away since it was `shown` is there again if the user has changed it.
 */
export function toStore(
  newest: readonly Position[],
  { changed, added }: PositionEdits,
  shown: readonly Position[],
) {
  const placed = (card: string) => newest.find(({ soTheTaiSan }) => soTheTaiSan === card);
  const there = added.flatMap(position => {
    const stored = placed(position.soTheTaiSan);
    return stored ? [[stored.soTT, { maNS_ID: position.maNS_ID ?? stored.maNS_ID }] as const] : [];
  });
  const removed = shown.filter(
    ({ soTT, soTheTaiSan }) =>
      soTT in changed && !placed(soTheTaiSan) && !newest.some(held => held.soTT === soTT),
  );
  return withEdits(
    [...newest, ...removed].sort((one, other) => one.soTT - other.soTT),
    {
      changed: { ...changed, ...Object.fromEntries(there) },
      added: added.filter(({ soTheTaiSan }) => !placed(soTheTaiSan)),
    },
  );
}
