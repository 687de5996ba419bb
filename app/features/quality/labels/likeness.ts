import type { TextDiff } from './types';

export const withoutBlanks = (text: string) => text.replace(/\s+/g, '');

const count = (parts: string[]) => {
  const counts = new Map<string, number>();
  for (const part of parts) counts.set(part, (counts.get(part) ?? 0) + 1);
  return counts;
};

/** Returns the `parts` that `others` doesn't contain, or not as often. */
function missingIn(parts: string[], others: string[]): string[] {
  const left = count(others);
  return parts.filter(part => {
    const held = left.get(part) ?? 0;
    left.set(part, held - 1);
    return held <= 0;
  });
}

const pairsOf = (text: string) => Array.from({ length: text.length - 1 }, (_, at) => text.slice(at, at + 2));

/** How alike two texts are, from 0 to 1, by the pairs of neighbouring characters they share. */
export function bigramSimilarity(a: string, b: string): number {
  const [first, second] = [withoutBlanks(a), withoutBlanks(b)];
  if (first === second) return 1;
  if (first.length < 2 || second.length < 2) return 0;
  const pairs = pairsOf(second);
  const hits = pairs.length - missingIn(pairs, pairsOf(first)).length;
  return (2 * hits) / (first.length + second.length - 2);
}

const wordsOf = (text: string) => text.split(/[\s,]+/).filter(Boolean);

/** The words of the sample that a label lacks or spells otherwise. */
export const wordDifference = (label: string, sample: string): Pick<TextDiff, 'listWords'> => ({
  listWords: missingIn(wordsOf(sample), wordsOf(label)),
});

/** Returns the characters of the longer text that aren't in the longest common subsequence of the two. */
export function charDifference(longer: string, shorter: string): string {
  // Length of the longest common subsequence of the remaining texts, by position in each.
  const common = Array.from({ length: longer.length + 1 }, () =>
    new Array<number>(shorter.length + 1).fill(0),
  );
  for (let i = longer.length - 1; i >= 0; i--)
    for (let j = shorter.length - 1; j >= 0; j--)
      common[i][j] =
        longer[i] === shorter[j] ? common[i + 1][j + 1] + 1 : Math.max(common[i + 1][j], common[i][j + 1]);
  let difference = '';
  for (let i = 0, j = 0; i < longer.length;) {
    if (longer[i] === shorter[j]) {
      i++;
      j++;
    } else if (j < shorter.length && common[i][j + 1] > common[i + 1][j]) j++;
    else difference += longer[i++];
  }
  return difference;
}
