/*
 * Pins down how labels are compared, marked, recorded and drawn. The helpers build shots from
 * plain lines and turn a result into a string, so that the expectations stay readable. Percentages
 * are shares of the sample's characters, blanks included.
 */
import { scaleSize } from '@/theme';

import { comparedAnew, compareLabel } from './compare';
import { bigramSimilarity, charDifference } from './likeness';
import { piecesOf, placeOf } from './overlay';
import { isAmong, newSession, recordsOf } from './session';
import type { LayoutMacCheck, LayoutMacShot } from './types';

const rect = { left: 0, top: 0, width: 10, height: 10 };
/**
 * Block 0 is the whole text and the lines follow it, the order that `compareLabel` relies on. The
 * cast covers the fields left out here, such as the image.
 */
const shot = (...texts: string[]) =>
  ({
    id: 'x',
    text: { blocks: [texts.join('\n'), ...texts].map(text => ({ text, rect })) },
  }) as LayoutMacShot;

const compare = (sample: string[], label: string[]) => compareLabel(shot(...sample), shot(...label));
/** A checked sample as it is drawn, its wrong words in brackets. */
const marked = (...lines: Parameters<typeof compare>) =>
  compare(...lines)
    .text.blocks.slice(1)
    .map(block => piecesOf(block).reduce((all, { text, wrong }) => all + (wrong ? `[${text}]` : text), ''));

// "SIZE M" has 6 characters and "SIZE m" differs in one, so 5 of 6 gives 83. With "ABCD"
// unmatched, 6 of 10 gives 60. In the last row the label has 15 extra characters against a block
// of 2, and the negative count is raised to 0.
test.each([
  ['the same text', ['SIZE M', 'MADE IN VIETNAM'], ['SIZE M', 'MADE IN VIETNAM'], '100'],
  ['fewer blanks', ['MADE IN VIETNAM'], ['MADEINVIETNAM'], '100'],
  ['more blanks', ['SIZE M'], ['S I Z E   M'], '100'],
  ['a small letter', ['SIZE M'], ['SIZE m'], '83'],
  ['a tone mark', ['Giặt tay'], ['Giật tay'], '88'],
  ['one label block for two of the sample', ['SIZE M', 'SIZE M'], ['SIZE M'], '100'],
  ['nothing alike', ['SIZE M', 'ABCD'], ['SIZE M', 'xyz'], '60'],
  ['a label without text', ['SIZE M'], [], '0'],
  ['a sample without text', [], ['SIZE M'], '0'],
  ['a much longer line', ['AB'], ['AB and very much more'], '0'],
])('%s', (_, sample, label, percent) => {
  expect(compare(sample, label).percent).toBe(percent);
});

// Commas vanish from a marked line because `piecesOf` splits at them. "RN 118" shares no pair of
// characters with any label line and is marked whole.
test('marks every word that a label lacks or spells differently', () => {
  const sample = ['WASH COLD, DO NOT BLEACH', 'MADE IN VIETNAM', 'RN 118', 'SIZE M'];
  const label = ['WASH COLD, DO NOT BLEECH', 'MADE IN VIETNAM', 'SIZE L'];
  expect(marked(sample, label)).toEqual([
    'WASH COLD DO NOT[ BLEACH]',
    'MADE IN VIETNAM',
    '[RN 118]',
    'SIZE[ M]',
  ]);
  // If all words are wrong, the block becomes one piece instead of two.
  expect(marked(['ONE TWO'], ['ONX TWX'])).toEqual(['[ONE TWO]']);
});

test('saves a new result for a label compared with another sample, and restores the old one with the first', () => {
  const [sample, other] = [shot('SIZE M'), { ...shot('SIZE L'), id: 'other' }];
  const check = { ...compareLabel(sample, shot('SIZE L')), textError: 'Sai cỡ' };
  const session = newSession('');
  const stored = recordsOf(session, sample, [check]);
  const unstored = (shown: LayoutMacShot, ...checks: LayoutMacCheck[]) =>
    recordsOf(session, shown, checks)
      .filter(record => !isAmong(stored, record))
      .map(({ percent, textError }) => [percent, textError]);
  expect(unstored(sample, check)).toEqual([]);
  expect(unstored(sample, { ...check, textError: 'Sai chữ' })).toEqual([['83', 'Sai chữ']]);
  // The label "SIZE L" now equals the sample, hence 100; the row with 0 belongs to the new sample.
  // The record is expected without the named error, although `comparedAnew` keeps it in the check.
  expect(unstored(other, comparedAnew(other, check))).toEqual([
    ['0', ''],
    ['100', ''],
  ]);
  // Equality includes the id, which `comparedAnew` carries over; a plain `compareLabel` would draw
  // a new one.
  expect(comparedAnew(sample, comparedAnew(other, check))).toEqual(check);
});

test('leaves the sample unmarked when a label is compared with it', () => {
  const sample = shot('SIZE M');
  compareLabel(sample, shot('SIZE L'));
  expect(sample).toEqual(shot('SIZE M'));
});

test('measures similarity by shared pairs of characters, counting repeated pairs', () => {
  // One shared pair, "ht", and 8 pairs in total: 2 * 1 / 8 = 0.25.
  expect(bigramSimilarity('night', 'nacht')).toBe(0.25);
  expect(bigramSimilarity('aaaa', 'aa')).toBe(0.5);
  expect(bigramSimilarity('a b', 'ab')).toBe(1);
  expect(bigramSimilarity('a', 'ab')).toBe(0);
});

test('returns the characters that the second text lacks', () => {
  expect(charDifference('VIETNAM', 'VIETNAN')).toBe('M');
  // Only the length is tested, since either T of "COTTON" could count as the missing one.
  expect(charDifference('100%COTTON', '100%COTN')).toHaveLength(2);
  expect(charDifference('ABC', '')).toBe('ABC');
});

test('draws a visible box around a thin line on a small photo', () => {
  // The height 2 * 0.5 = 1 is below the minimum, which is therefore added to it. The font size
  // still comes from the bare height: 1 / 2.5 = 0.4.
  const box = placeOf({ left: 10, top: 4, width: 100, height: 2 }, 0.5);
  expect(box).toEqual({
    left: 5,
    top: 2,
    width: 50,
    height: 1 + scaleSize(5),
    textSize: 0.4,
  });
});
