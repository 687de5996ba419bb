/** Formats a plate: "29c.123.45" becomes "29C123.45". */
export const plateOf = (bienSoXe: string) => bienSoXe.replace('.', '').toUpperCase();
