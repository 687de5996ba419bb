/*
 * Runs `dialogs` against a fake alert that records what is shown and leaves the answers to the
 * tests.
 */
import { type Alert, AppGlobals } from './AppGlobals';
import { dialogs } from './dialogs';

const shown: Alert[] = [];
beforeEach(() => {
  const nothing = () => {};
  shown.length = 0;
  AppGlobals.AlertModal = { show: alert => void shown.push(alert), hide: nothing, drop: nothing };
});

test('shows a question only once if it is asked twice in quick succession', async () => {
  const answers = [dialogs.ask('Duyệt?', ''), dialogs.ask('Duyệt?', '')];
  // The repeated question resolves to false without a dialog. Awaiting it also gives the queue
  // time to show the first one.
  expect(await answers[1]).toBe(false);
  shown[0].onOk!();
  expect(await answers[0]).toBe(true);

  const later = dialogs.ask('Duyệt?', '');
  await Promise.resolve();
  shown[1].onCancel!();
  expect(await later).toBe(false);
  expect(shown).toHaveLength(2);
});

test('a message that the user hasn’t read yet isn’t shown a second time', async () => {
  const told = [1, 2].map(() => dialogs.tell('', 'Máy chủ bận', 'error'));
  await Promise.resolve();
  shown[0].onOk!();
  // Both calls share one promise, so a single OK settles them; after that the same message may
  // appear again.
  await Promise.all(told);
  const again = dialogs.tell('', 'Máy chủ bận', 'error');
  await Promise.resolve();
  expect(shown).toHaveLength(2);
  shown[1].onOk!();
  await again;
});
