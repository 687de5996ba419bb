import { randomID } from '@/utils/ids';
import { sumOf } from '@/utils/numbers';

import { bigramSimilarity, charDifference, withoutBlanks, wordDifference } from './likeness';
import type { LayoutMacCheck, LayoutMacShot, TextBlock } from './types';

/** The label's text that resembles a block of the sample most; of equally good ones the first. */
function mostAlike(text: string, labelTexts: string[]): string | undefined {
  let [best, likeness]: [string | undefined, number] = [undefined, 0];
  for (const other of labelTexts) {
    const similarity = bigramSimilarity(text, other);
    if (similarity > likeness) [best, likeness] = [other, similarity];
  }
  return best;
}

/** Marks the differences in a block of the sample, and counts its characters that the label has. */
function compareBlock(block: TextBlock, labelTexts: string[]): { block: TextBlock; matched: number } {
  const { text } = block;
  const bare = withoutBlanks(text);
  if (labelTexts.some(other => withoutBlanks(other) === bare)) return { block, matched: text.length };
  const best = mostAlike(text, labelTexts);
  if (best === undefined) return { block: { ...block, showError: true, textDiff: '' }, matched: 0 };
  const texts = [withoutBlanks(best), bare] as const;
  const difText = charDifference(...(text.length > best.length ? ([texts[1], texts[0]] as const) : texts));
  return {
    block: { ...block, showError: true, textDiff: { ...wordDifference(best, text), difText } },
    // The label's line can be longer than the block, which would give a negative number.
    matched: Math.max(0, text.length - difText.length),
  };
}

/** Marks on the sample what the label lacks or spells otherwise, and says how much of it is right. */
export function compareLabel(sample: LayoutMacShot, label: LayoutMacShot): LayoutMacCheck {
  const [whole, ...blocks] = sample.text.blocks;
  const labelTexts = label.text.blocks.slice(1).map(({ text }) => text);
  const compared = blocks.map(block => compareBlock(block, labelTexts));
  const total = sumOf(blocks, ({ text }) => text.length);
  const matched = sumOf(compared, block => block.matched);
  return {
    ...sample,
    id: randomID(),
    text: { blocks: [...(whole ? [whole] : []), ...compared.map(({ block }) => block)] },
    percent: String(total ? Math.round((100 * matched) / total) : 0),
    fileMediaLayout: label,
    textError: '',
  };
}

/** Compares a label again after the sample was replaced. Keeps the error that the user has named. */
export const comparedAnew = (
  sample: LayoutMacShot,
  { id, fileMediaLayout, textError }: LayoutMacCheck,
): LayoutMacCheck => ({ ...compareLabel(sample, fileMediaLayout), id, textError });
