import { act } from 'react-test-renderer';

import { dialogs } from '@/notices/dialogs';

import { heldHook } from '../../../tests/heldHook';
import { useForm } from '../hooks/useForm';
import { type Entered, switchLines, useTypedLines } from './useTypedLines';

interface Line {
  size: string;
  left: number;
  quantity: number;
  place?: string;
}

const line = (size: string, left = 10, quantity = 0): Line => ({ size, left, quantity });
/** A form whose lines are read, with a user at work in it. */
function open(read: Line[] | undefined, fit?: (line: Line, read: Line) => Line) {
  const held = heldHook((told: Line[] | undefined) => {
    const form = useForm<{ sizes: Entered<Line> }>({ sizes: {} }, { send: () => undefined });
    const [lines, change, less] = useTypedLines(form, 'sizes', told, { keyOf: ({ size }) => [size], fit });
    return { form, lines, change, less };
  }, read);
  return {
    lines: () => held.now().lines,
    unsaved: () => held.now().form.unsaved,
    enter: (at: number, fields: Partial<Line>) =>
      act(() =>
        held
          .now()
          .change(lines => lines.map((other, index) => (index === at ? { ...other, ...fields } : other))),
      ),
    choose: () => act(async () => switchLines(held.now().form, held.now().less, {})),
    sent: () => act(() => held.now().form.setSaved(held.now().less)),
    read: (...told: Line[]) => {
      // There are no lines while they are being reloaded.
      held.again(undefined);
      held.again(told);
      return held.now().lines;
    },
  };
}

test('keeps the input with its line when a reload changes the order of the lines', () => {
  const form = open([line('S'), line('M'), line('M'), line('L', 10, 7)]);
  form.enter(0, { quantity: 3 });
  form.enter(2, { quantity: 5 });
  expect(form.read(line('L', 10, 8), line('M'), line('M'), line('S', 4))).toEqual([
    line('L', 10, 8),
    line('M'),
    line('M', 10, 5),
    line('S', 4, 3),
  ]);
  // Another branch was chosen by mistake.
  expect(form.read(line('XL'))).toEqual([line('XL')]);
  expect(form.read(line('S'))).toEqual([line('S', 10, 3)]);
});

test('clears the input that was sent, and keeps the input in other lines', () => {
  const form = open([line('S'), line('M')]);
  form.enter(0, { quantity: 2 });
  form.read(line('XL'));
  form.enter(0, { quantity: 5 });
  form.sent();
  expect(form.lines()).toEqual([line('XL')]);
  expect(form.unsaved()).toBe(true);
  expect(form.read(line('S', 8, 4), line('M'))).toEqual([line('S', 8, 2), line('M')]);
  form.enter(0, { quantity: 4 });
  expect(form.unsaved()).toBe(false);
});

test('asks before input is discarded by another choice, and keeps the input in lines that are out of sight', async () => {
  const ask = jest.spyOn(dialogs, 'ask');
  const form = open([line('S')]);
  form.enter(0, { quantity: 3 });
  form.read(line('XL'));
  await form.choose();
  expect(ask).not.toHaveBeenCalled();
  form.enter(0, { quantity: 5 });
  for (const [answer, left] of [
    [false, 5],
    [true, 0],
  ] as const) {
    ask.mockResolvedValueOnce(answer);
    await form.choose();
    expect(form.lines()).toEqual([line('XL', 10, left)]);
  }
  expect(form.read(line('S'))).toEqual([line('S', 10, 3)]);
});

test('removes a choice that is no longer offered, and keeps the rest of the line', () => {
  const form = open([line('S'), line('M')], (entered, { place }) => ({ ...entered, place }));
  form.enter(0, { quantity: 3, place: 'A1' });
  expect(form.read({ ...line('S'), place: 'B1' })).toEqual([{ ...line('S', 10, 3), place: 'B1' }]);
});
