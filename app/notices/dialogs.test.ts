import { type Alert, AppGlobals } from './AppGlobals';
import { dialogs } from './dialogs';

test('a question asked twice in a hurry is one question, with one yes', async () => {
  const shown: Alert[] = [];
  const nothing = () => {};
  AppGlobals.AlertModal = { show: alert => void shown.push(alert), hide: nothing, drop: nothing };
  const answers = [dialogs.ask('Duyệt?', ''), dialogs.ask('Duyệt?', '')];
  expect(await answers[1]).toBe(false);
  shown[0].onOk!();
  expect(await answers[0]).toBe(true);

  const later = dialogs.ask('Duyệt?', '');
  await Promise.resolve();
  shown[1].onCancel!();
  expect(await later).toBe(false);
  expect(shown).toHaveLength(2);
});
