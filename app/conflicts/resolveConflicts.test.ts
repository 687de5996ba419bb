/*
 * Checks how a user's changes are merged with a newer stored version, and when the user is asked
 * about it. `merged` builds complete records from small differences to one base, and the dialog is
 * replaced by a spy whose answers the tests set. `asked` then reads the questions and clears them,
 * so each check sees only those since the last one.
 */
import { dialogs } from '@/notices/dialogs';

import { resolveConflicts } from './resolveConflicts';

const base = { name: 'Cây 1', metres: 50, plies: 10, note: '' };
const texts = { name: null, metres: 'Số mét', plies: null, note: 'Ghi chú' };
type Entry = typeof base;
/**
 * The base comes first among the known versions, followed by what the user has sent without
 * getting an answer.
 */
const merged = (own: Partial<Entry>, newest: Partial<Entry>, tried: Partial<Entry>[] = []) =>
  resolveConflicts(
    { ...base, ...own },
    [base, ...tried.map(sent => ({ ...base, ...sent }))],
    { ...base, ...newest },
    texts,
    [['metres', 'plies']],
  );

const ask = jest.spyOn(dialogs, 'ask');
/**
 * Drops the first line of each question, the fixed introduction, and leaves a line for each
 * conflicting value.
 */
const asked = () => ask.mock.calls.splice(0).map(([, question]) => question.split('\n').slice(1));

test('keeps colleagues’ changes, and lets the user choose where both changed the same', async () => {
  expect(await merged({ note: 'ố', plies: 0 }, { name: 'Cây 2' })).toEqual({
    ...base,
    name: 'Cây 2',
    note: 'ố',
    plies: 0,
  });
  expect(asked()).toEqual([]);

  // Lengths and plies are only true together.
  const [own, theirs] = [{ plies: 9, note: 'rách' }, { metres: 48 }];
  // First the colleague's version is kept: metres 48 comes with their plies 10, not the user's 9,
  // while the note stays the user's. Then the user's is kept: plies 8 with metres 50.
  ask.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await merged(own, theirs)).toEqual({ ...base, metres: 48, note: 'rách' });
  expect(await merged({ plies: 8 }, theirs)).toEqual({ ...base, plies: 8 });
  expect(asked()).toEqual([['Số mét: 48'], ['Số mét: 48']]);
});

test('keeps a field empty that was cleared by a choice', async () => {
  const found: { unit: number; area?: number } = { unit: 1, area: 7 };
  // `area` comes back as undefined rather than 7, and `toEqual` treats that like a missing field.
  expect(await resolveConflicts({ unit: 2 }, [found], found, { unit: null, area: null })).toEqual({
    unit: 2,
  });
});

test.each([
  ['stored', 'lỗi', { note: 'lỗi sợi' }, 'lỗi sợi'],
  ['not stored', '', { note: 'lỗi sợi' }, 'lỗi sợi'],
  ['stored without the blank after it', 'lỗi', { note: 'lỗi ' }, 'lỗi '],
  ['stored, and set back', 'lỗi', {}, ''],
  ['not stored, and set back', '', {}, ''],
])('what he has sent himself without an answer is not others’: %s', async (_, stored, own, sent) => {
  expect(await merged(own, { note: stored }, [{ note: 'lỗi ' }])).toMatchObject({ note: sent });
  expect(asked()).toEqual([]);
});

test('asks about a colleague’s change even if the user’s own earlier request was lost', async () => {
  ask.mockResolvedValue(true);
  for (const own of [{ note: 'lỗi' }, {}]) {
    expect(await merged(own, { note: 'ố' }, [{ note: 'lỗi' }])).toMatchObject({ note: '', ...own });
    expect(asked()).toEqual([['Ghi chú: ố']]);
  }
});
