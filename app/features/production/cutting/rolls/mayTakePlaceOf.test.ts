import { dialogs } from '@/notices/dialogs';

import { mayTakePlaceOf } from './mayTakePlaceOf';
import { END_PIECE } from './rollName';

const roll = (cayVai: string, soLot = '21') => ({ cayVai, soLot });

test.each([
  ['another roll', [roll('R1')], roll('R2'), true],
  ['another end piece', [roll(END_PIECE)], roll(END_PIECE, '22'), true],
  ['the same roll, of which the lot is corrected', [roll('R1')], roll('R1 ', '22'), false],
  ['one that got no answer the first time', [roll('R1'), roll('R2')], roll('R2'), false],
])('%s: asked before it takes the place of a stored one?', async (_, known, next, isAsked) => {
  const ask = jest.spyOn(dialogs, 'ask').mockClear().mockResolvedValue(false);
  expect(await mayTakePlaceOf(known, next)).toBe(!isAsked);
  expect(ask).toHaveBeenCalledTimes(Number(isAsked));
});
