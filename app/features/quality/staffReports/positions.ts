import { type Edits, type Kind, rowsOf } from './edits';
import type { Position } from './types';

/** New positions have no number yet: they get the next ones after those of the saved positions. */
const numbered = (positions: readonly Position[]) => {
  let last = Math.max(0, ...positions.map(({ soTT }) => soTT));
  return positions.map(position => (position.soTT ? position : { ...position, soTT: ++last }));
};

export const newPosition: Position = { soTT: 0, soTheTaiSan: '', maNS_ID: undefined, nhanSu: undefined };

type Entered = Pick<Position, 'soTheTaiSan' | 'maNS_ID'>;

export const positions: Kind<Position, Entered> = {
  keyOf: ({ soTT }) => `${soTT}`,
  enteredOf: ({ soTheTaiSan, maNS_ID }) => ({ soTheTaiSan, maNS_ID: maNS_ID || undefined }),
  // A machine has only one position, so it identifies the position.
  isSame: (sent, stored) => sent.soTheTaiSan === stored.soTheTaiSan,
  nameOf: ({ soTT }) => `Vị trí ${soTT}`,
  textsOf: ({ soTT, nhanSu }) => ({
    soTheTaiSan: ({ soTheTaiSan }) => `Vị trí ${soTT}: thẻ ${soTheTaiSan}`,
    maNS_ID: () => `Vị trí ${soTT}: ${nhanSu?.hoTen ?? 'chưa có nhân sự'}`,
  }),
};

export function shownPositions(
  stored: readonly Position[],
  edits: Edits<Position>,
  known: readonly Edits<Position>[],
) {
  const rows = rowsOf(positions, stored, edits, known);
  const numbers = numbered(rows.map(({ row }) => row));
  return rows.map((row, index) => {
    // The worker that the user has chosen, not the saved one.
    const { nhanSu } = row.edit?.own ?? row.row;
    return { ...row, row: { ...numbers[index], nhanSu } };
  });
}

/** As they are stored: in the order of their numbers, each with its machine and who works there. */
export const toStore = (all: readonly Position[]) =>
  numbered(all).map(({ soTT, soTheTaiSan, maNS_ID }) => ({ soTT, soTheTaiSan, maNS_ID: maNS_ID ?? null }));

/** A card that is entered a second time was scanned at the wrong place. */
export function validatePositions(rows: ReturnType<typeof shownPositions>) {
  const blank = rows.find(({ row }) => !row.soTheTaiSan.trim());
  if (blank) return `Vị trí ${blank.row.soTT} chưa có số thẻ tài sản`;
  for (const { row, stored, key } of rows) {
    const isEntered = row.soTheTaiSan !== stored?.soTheTaiSan;
    const other = rows.find(one => one.key !== key && one.row.soTheTaiSan === row.soTheTaiSan);
    if (isEntered && other)
      return `Vị trí ${row.soTT}: thẻ ${row.soTheTaiSan} đã có ở vị trí ${other.row.soTT}`;
  }
}
