/*
 * Checks that `withStep` lays the user's changes over the newest record, field by field against
 * `shown`, and refuses once its state differs.
 */
import { withStep } from './withStep';

const shown = { state: 1, note: 'Gãy kim', place: 'Chuyền 5' };
const taken = (newest: typeof shown, changes: Partial<typeof shown> & { signedBy?: null }) =>
  withStep(Promise.resolve({ data: { result: newest } }), {
    shown,
    changed: { ...shown, ...changes },
    state: ['state'],
  });

test('a step goes out with what others have changed meanwhile, and not from a state that is gone', async () => {
  const moved = { ...shown, note: 'Gãy kim, chảy dầu', place: 'Chuyền 6' };
  expect(await taken(moved, { state: 2 })).toEqual({ ...moved, state: 2 });
  expect(await taken(moved, { state: 2, note: 'Thay kim' })).toEqual({
    ...moved,
    state: 2,
    note: 'Thay kim',
  });
  // `signedBy` is in neither `shown` nor the newest record; `stepOn` spreads `changed` first, so
  // such a field goes along, even as null.
  const signed = { state: 2, signedBy: null };
  expect(await taken(moved, signed)).toEqual({ ...moved, ...signed });
  await expect(taken({ ...moved, state: 2 }, { state: 2 })).rejects.toMatchObject({
    message: expect.stringContaining('vừa được cập nhật'),
  });
});
