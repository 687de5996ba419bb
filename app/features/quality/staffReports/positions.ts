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

const isSame = (one: Omit<Position, 'soTT'>, other: Omit<Position, 'soTT'>) =>
  one.soTheTaiSan === other.soTheTaiSan && (one.maNS_ID ?? 0) === (other.maNS_ID ?? 0);

/** Without those that have turned out to be `stored`, though no answer came. */
export const withoutStored = (
  { changed, added }: PositionEdits,
  stored: readonly Position[],
): PositionEdits => ({
  changed: Object.fromEntries(
    Object.entries(changed).filter(([soTT, fields]) => {
      const position = stored.find(held => held.soTT === Number(soTT));
      return !position || !isSame(position, { ...position, ...fields });
    }),
  ),
  added: added.filter(position => !stored.some(held => isSame(held, position))),
});

/**
 * What is stored by now, with them. A machine that is added stands there already where an answer got lost, maybe as it was
 * `known` then; a position that a colleague has taken away since it was `shown` is there again if the user has changed it.
 */
export function toStore(
  newest: readonly Position[],
  { changed, added }: PositionEdits,
  known: readonly PositionEdits[],
  shown: readonly Position[],
) {
  const placed = (card: string) => newest.find(({ soTheTaiSan }) => soTheTaiSan === card);
  const there = added.map((position, place) => {
    const tried = known.flatMap(version => version.added.slice(place, place + 1));
    return placed(position.soTheTaiSan) ?? newest.find(held => tried.some(sent => isSame(held, sent)));
  });
  const removed = shown.filter(
    ({ soTT, soTheTaiSan }) =>
      soTT in changed && !placed(soTheTaiSan) && !newest.some(held => held.soTT === soTT),
  );
  const corrected = added.flatMap(({ soTheTaiSan, maNS_ID }, place) => {
    const held = there[place];
    return held ? [[held.soTT, { soTheTaiSan, maNS_ID: maNS_ID ?? held.maNS_ID }] as const] : [];
  });
  return withEdits(
    [...newest, ...removed].sort((one, other) => one.soTT - other.soTT),
    {
      changed: { ...changed, ...Object.fromEntries(corrected) },
      added: added.filter((_, place) => !there[place]),
    },
  );
}
