/** Lengths of fabric are compared in whole millimetres: in binary floats 50.3 - 20.9 falls short of 6 x 4.9. */
const millimetres = (metres: number) => Math.round(metres * 1000);

export const toMillimetre = (metres: number) => millimetres(metres) / 1000;

/** As a form shows it. */
export const writtenLength = (metres: number) => toMillimetre(metres).toFixed(3);

/** How many whole plies a length gives; undefined where it isn't known how long one is. */
export const pliesIn = (metres: number, marker: number): number | undefined =>
  millimetres(marker) > 0 ? Math.trunc(millimetres(metres) / millimetres(marker)) : undefined;

/** What is left of a length after so many plies; below 0 where it didn't reach. */
export const restOf = (metres: number, plies: number, marker: number) =>
  (millimetres(metres) - millimetres(plies * marker)) / 1000;
