/** Not for secrets: the platform's ordinary random numbers. */
export const randomText = (alphabet: string, length: number): string =>
  Array.from({ length }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');

/** Key of a drawn row, temporary id of an unsaved record, prefix of a file name. */
export const randomID = (length = 20): string =>
  randomText('ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789', length);

export const randomNumber = (length = 9): string => randomText('123456789', length);
