import { randomID } from '@/utils/ids';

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

/** A block of the sample as the label carries it, and how many of its characters are right there. */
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
    // A label's line can be longer than all of the block.
    matched: Math.max(0, text.length - difText.length),
  };
}

/** Marks on the sample what the label lacks or spells otherwise, and says how much of it is right. */
export function compareLabel(sample: LayoutMacShot, label: LayoutMacShot): LayoutMacCheck {
  const [whole, ...blocks] = sample.text.blocks;
  const labelTexts = label.text.blocks.slice(1).map(({ text }) => text);
  const compared = blocks.map(block => compareBlock(block, labelTexts));
  const total = blocks.reduce((sum, { text }) => sum + text.length, 0);
  const matched = compared.reduce((sum, block) => sum + block.matched, 0);
  return {
    ...sample,
    id: randomID(),
    text: { blocks: [...(whole ? [whole] : []), ...compared.map(({ block }) => block)] },
    percent: String(total ? Math.round((100 * matched) / total) : 0),
    fileMediaLayout: label,
    textError: '',
  };
}

/** With another sample; what was found wrong with the label is so still. */
export const comparedAnew = (
  sample: LayoutMacShot,
  { id, fileMediaLayout, textError }: LayoutMacCheck,
): LayoutMacCheck => ({ ...compareLabel(sample, fileMediaLayout), id, textError });
