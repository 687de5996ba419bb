import { foldDiacritics } from '@/utils/foldDiacritics';

import type { State, Tone } from './StateChip';

const tones: [RegExp, Tone][] = [
  [/\b(huy|khong|tu choi)\b/, 'refused'],
  [/^(da|hoan thanh|ket thuc)\b/, 'done'],
  [/^(dang lap|chua)\b/, 'draft'],
];

/** For back ends that tell a state by its name alone. */
export const stateNamed = (name: string | null | undefined): State | undefined =>
  name
    ? { name, tone: tones.find(([words]) => words.test(foldDiacritics(name).toLowerCase()))?.[1] ?? 'waits' }
    : undefined;
