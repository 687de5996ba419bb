import { scaleSize } from '@/theme';

import { withoutBlanks } from './likeness';
import type { TextBlock, TextRect } from './types';

/** Position, size and font size of a text block on the scaled photo. */
export function placeOf({ height, width, left, top }: TextRect, scale: number) {
  const roomy = (length: number, least: number) => (length < least ? length + least : length);
  return {
    left: left * scale,
    top: top * scale,
    height: roomy(height * scale, scaleSize(5)),
    width: roomy(width * scale, scaleSize(10)),
    textSize: (height * scale) / 2.5,
  };
}

export interface Piece {
  text: string;
  wrong: boolean;
}

/** Splits the text of a block into pieces, and marks those that the label lacks or spells differently. */
export function piecesOf({ text, showError, textDiff }: TextBlock): Piece[] {
  if (!showError) return [{ text, wrong: false }];
  const words = textDiff ? textDiff.listWords.map(word => word.trim()) : [];
  if (!textDiff || words.join('').length === withoutBlanks(text).length) return [{ text, wrong: true }];
  return text.split(/(?=\s)|,/).map(piece => ({ text: piece, wrong: words.includes(piece.trim()) }));
}
