const markedLetters = {
  a: 'àáạảãâầấậẩẫăằắặẳẵ',
  e: 'èéẹẻẽêềếệểễ',
  i: 'ìíịỉĩ',
  o: 'òóọỏõôồốộổỗơờớợởỡ',
  u: 'ùúụủũưừứựửữ',
  y: 'ỳýỵỷỹ',
  d: 'đ',
};

const baseLetters = new Map(
  Object.entries(markedLetters).flatMap(([base, marked]) =>
    [...marked].map(letter => [letter, base] as const),
  ),
);

/** Lower-cased, with the base letter in place of every precomposed Vietnamese one. */
export const foldLetters = (text: string): string =>
  text.toLowerCase().replace(/[à-ỹ]/g, letter => baseLetters.get(letter) ?? letter);
