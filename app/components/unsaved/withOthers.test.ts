/*
 * Tests how a record that the user has edited is merged with a newer copy of it, while a spy on
 * the question dialog records what the user is asked.
 */
import { dialogs } from '@/notices/dialogs';

import { withOthers } from './withOthers';

const begun = { name: 'Cây 1', metres: 50, plies: 10, note: '' };
const texts = { metres: 'Số mét', note: 'Ghi chú' };
/**
 * Both sides are given only as their differences from `begun`, the record they started from
 * together.
 */
const merged = (own: Partial<typeof begun>, newest: Partial<typeof begun>) =>
  withOthers({ ...begun, ...own }, begun, { ...begun, ...newest }, texts, [['metres', 'plies']]);

const ask = jest.spyOn(dialogs, 'ask');
/**
 * Taking the calls out empties the record, so each check sees only the questions asked since the
 * one before. The first line of a question is dropped, which leaves the lines that name a field.
 */
const asked = () => ask.mock.calls.splice(0).map(([, question]) => question.split('\n').slice(1));

test('what others have changed stays; where both have, he sees theirs and chooses', async () => {
  // `name` comes from the newest record, `note` and `plies` from his own. The 0 must survive as
  // something entered, although it is falsy.
  expect(await merged({ note: 'ố', plies: 0 }, { name: 'Cây 2' })).toEqual({
    ...begun,
    name: 'Cây 2',
    note: 'ố',
    plies: 0,
  });
  expect(asked()).toEqual([]);

  // Lengths and plies are only true together.
  const [own, theirs] = [{ plies: 9, note: 'rách' }, { metres: 48 }];
  ask.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await merged(own, theirs)).toEqual({ ...begun, metres: 48, note: 'rách' });
  expect(await merged({ plies: 8 }, theirs)).toEqual({ ...begun, plies: 8 });
  expect(asked()).toEqual([['Số mét: 48'], ['Số mét: 48']]);
});

test('what he has sent himself, without an answer, is not others’', async () => {
  await merged({ note: 'lỗi' }, {});
  expect(await merged({ note: 'lỗi sợi' }, { note: 'lỗi' })).toMatchObject({ note: 'lỗi sợi' });
  expect(asked()).toEqual([]);
});
