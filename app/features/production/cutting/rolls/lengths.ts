/** Lengths of fabric are compared in whole millimetres: in binary floats 50.3 - 20.9 falls short of 6 x 4.9. */
const millimetres = (metres: number) => Math.round(metres * 1000);

export const toMillimetre = (metres: number) => millimetres(metres) / 1000;

/** Formats a length as forms show it. */
export const writtenLength = (metres: number) => toMillimetre(metres).toFixed(3);

/** Number of whole plies in a length; undefined if the length of a ply is unknown. */
export const pliesIn = (metres: number, marker: number): number | undefined =>
  millimetres(marker) > 0 ? Math.trunc(millimetres(metres) / millimetres(marker)) : undefined;

/** Length left after so many plies; negative if it was too short for them. */
export const restOf = (metres: number, plies: number, marker: number) =>
  (millimetres(metres) - millimetres(plies * marker)) / 1000;
