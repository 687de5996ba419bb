/** As it is read out: "29c.123.45" has one dot too many. */
export const plateOf = (bienSoXe: string) => bienSoXe.replace('.', '').toUpperCase();
