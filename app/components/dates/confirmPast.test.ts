import { dialogs } from '@/notices/dialogs';
import dayjs from '@/utils/dates';

import { confirmPast } from './confirmPast';

test('asks once about a past day if many records are saved for it, and each time otherwise', async () => {
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(true).mockResolvedValueOnce(false);
  const yesterday = dayjs().subtract(1, 'day');
  const save = async (...given: Parameters<typeof confirmPast>) => {
    const before = ask.mock.calls.length;
    return [await confirmPast(...given), ask.mock.calls.length - before];
  };
  expect(await save(dayjs(), 'cut parts')).toEqual([true, 0]);
  expect(await save(yesterday, 'cut parts')).toEqual([false, 1]);
  expect(await save(yesterday, 'cut parts')).toEqual([true, 1]);
  expect(await save(yesterday, 'cut parts')).toEqual([true, 0]);
  expect(await save(yesterday.subtract(1, 'day'), 'cut parts')).toEqual([true, 1]);
  for (let index = 0; index < 2; index++) expect(await save(yesterday)).toEqual([true, 1]);
});
