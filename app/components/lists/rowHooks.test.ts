import { act } from 'react-test-renderer';

import { restoreRaw } from '@/services/response/rawValues';
import { coerceTo } from '@/services/response/responseAs';

import { heldHook } from '../../../tests/heldHook';
import { useEditedRows } from '../criteria/useEditedRows';
import { useSelection } from './useSelection';

interface Criterion {
  id: number;
  ghiChu: string;
  khongDat: boolean;
}

const criterion = (id: number, ghiChu = '', khongDat = false): Criterion => ({ id, ghiChu, khongDat });
const idOf = ({ id }: Criterion) => id;
const none = { unconfirmed: [] };
const saved = [criterion(1), criterion(2), criterion(3)];

test('updates selected rows when they change, and deselects those that are gone', () => {
  const selection = heldHook(useSelection<Criterion>, saved, idOf);
  const chosen = () => selection.now().chosen;
  act(() => selection.now().toggle(saved[1]));
  act(() => selection.now().toggle(saved[2]));
  act(() => selection.now().toggle(saved[1]));
  expect(chosen()).toEqual([saved[2]]);

  selection.again([criterion(3, 'mới')], idOf);
  expect(chosen()).toEqual([criterion(3, 'mới')]);
  selection.again([], idOf);
  selection.again(saved, idOf);
  expect(chosen()).toEqual([]);

  act(() => selection.now().all());
  expect(chosen()).toEqual(saved);
  // An `untick` from before a reload, as the callback of a request has it.
  const { untick } = selection.now();
  selection.again(
    saved.map(row => ({ ...row })),
    idOf,
  );
  act(() => untick([saved[0], { ...saved[1] }]));
  expect(chosen()).toEqual(saved.slice(1));
  act(() => selection.now().clear());
  expect(chosen()).toEqual([]);
});

test('keeps edits until they are saved, and those made during the request as unsaved', () => {
  const sheet = heldHook(useEditedRows<Criterion>, saved, idOf, none);
  const edit = (id: number, fields: Partial<Criterion>) =>
    act(() => sheet.now().edit(sheet.now().rows[id - 1], fields));
  edit(1, { ghiChu: 'Bẩn' });
  edit(1, { khongDat: true });
  edit(2, { khongDat: true });
  edit(2, { khongDat: false });
  const untouched = sheet.now().rows[0];
  edit(2, { ghiChu: 'Ố' });
  edit(2, { ghiChu: '' });
  expect(sheet.now().rows[0]).toBe(untouched);
  // As by a photo field that was drawn before the note.
  const first = saved[0];
  act(() => sheet.now().edit(first, ({ ghiChu }) => ({ ghiChu: `${ghiChu}, rách` })));
  expect(sheet.now().rows[0].ghiChu).toBe('Bẩn, rách');
  edit(1, { ghiChu: 'Bẩn' });
  const sent = sheet.now().changed;
  expect(sent).toEqual([criterion(1, 'Bẩn', true)]);

  edit(1, { ghiChu: 'Bẩn cổ áo' });
  act(() => sheet.now().accept(sent));
  expect(sheet.now().changed).toEqual([criterion(1, 'Bẩn cổ áo', true)]);
  act(() => sheet.now().revert());
  expect(sheet.now().rows).toEqual([criterion(1, 'Bẩn', true), saved[1], saved[2]]);
  expect(sheet.now().changed).toEqual([]);

  edit(3, { ghiChu: 'Rách' });
  sheet.again([criterion(1, 'của người khác'), saved[1], criterion(3, '', true)], idOf, none);
  expect(sheet.now().rows).toEqual([criterion(1, 'của người khác'), saved[1], criterion(3, 'Rách', true)]);
});

test('shows a text as typed, and ignores spaces as a change', () => {
  const told = [criterion(1, 'Bẩn')];
  const sheet = heldHook(useEditedRows<Criterion>, told, idOf, none);
  for (const ghiChu of ['Bẩn ', '', 'Bẩn cổ ', 'Bẩn ']) {
    act(() => sheet.now().edit(told[0], { ghiChu }));
    expect(sheet.now().rows[0].ghiChu).toBe(ghiChu);
  }
  expect(sheet.now()).toMatchObject({ changed: [], isEntered: false });
});

test('keeps a saved value if the reloaded row lacks it', () => {
  const read = (row: object) => coerceTo([criterion(0)], [row]);
  const sheet = heldHook(useEditedRows<Criterion>, read({ id: 1 }), idOf, none);
  act(() => sheet.now().edit(sheet.now().rows[0], { ghiChu: 'Rách', khongDat: true }));
  act(() => sheet.now().accept(sheet.now().changed));
  const emptied = () => {
    act(() => sheet.now().edit(sheet.now().rows[0], { ghiChu: '' }));
    return restoreRaw(sheet.now().changed);
  };
  expect(emptied()).toMatchObject([{ ghiChu: '' }]);
  act(() => sheet.now().edit(sheet.now().rows[0], { ghiChu: 'Rách' }));
  sheet.again(read({ id: 1, khongDat: false }), idOf, none);
  expect(sheet.now().rows).toMatchObject([{ id: 1, ghiChu: 'Rách', khongDat: false }]);
  expect(emptied()).toMatchObject([{ ghiChu: '' }]);
});
