import { asText } from '@/utils/common';
import { foldDiacritics } from '@/utils/vietnamese';

import type { State, Tone } from './StateChip';

const tones: [RegExp, Tone][] = [
  [/\b(huy|khong|tu choi)\b/, 'refused'],
  [/^(da|hoan thanh|ket thuc)\b/, 'done'],
  [/^(dang lap|chua)\b/, 'draft'],
];

/** For back ends that tell a state by its name alone. */
export function stateNamed(told: string | null | undefined): State | undefined {
  const name = asText(told);
  const words = foldDiacritics(name).toLowerCase();
  return name ? { name, tone: tones.find(([sign]) => sign.test(words))?.[1] ?? 'waits' } : undefined;
}
