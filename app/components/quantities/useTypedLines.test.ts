import { act } from 'react-test-renderer';

import { heldHook } from '../../../tests/heldHook';
import { useTypedLines } from './useTypedLines';

interface Line {
  size: string;
  left: number;
  quantity: number;
  place?: string;
}

const line = (size: string, left = 10, quantity = 0): Line => ({ size, left, quantity });
const options = { keyOf: ({ size }: Line) => [size] };

/** A form whose lines are read, with a user at work in it. */
function open(read: Line[] | undefined, fit?: (line: Line, read: Line) => Line) {
  const form = heldHook((told: Line[] | undefined) => useTypedLines(told, { ...options, fit }), read);
  return {
    lines: () => form.now()[0],
    enter: (at: number, fields: Partial<Line>) =>
      act(() =>
        form.now()[1](held => held.map((other, place) => (place === at ? { ...other, ...fields } : other))),
      ),
    sent: () => act(() => form.now()[2]({ field: 'quantity' })),
    read: (...told: Line[]) => {
      // Nothing stands there while they are on their way.
      form.again(undefined);
      form.again(told);
      return form.now()[0];
    },
  };
}

test('what was entered stays with its line, wherever that stands when the lines are read anew', () => {
  const form = open([line('S'), line('M'), line('M'), line('L', 10, 7)]);
  form.enter(0, { quantity: 3 });
  form.enter(2, { quantity: 5 });
  expect(form.read(line('L', 10, 8), line('M'), line('M'), line('S', 4))).toEqual([
    line('L', 10, 8),
    line('M'),
    line('M', 10, 5),
    line('S', 4, 3),
  ]);
  // Another item was chosen by mistake.
  expect(form.read(line('XL'))).toEqual([line('XL')]);
  expect(form.read(line('S'))).toEqual([line('S', 10, 3)]);
});

test('what was sent is not there again, neither before nor after the lines are read anew', () => {
  const form = open([line('S', 10, 2), line('M')]);
  form.enter(1, { quantity: 5 });
  form.sent();
  expect(form.lines()).toEqual([line('S'), line('M')]);
  form.enter(0, { quantity: 1 });
  expect(form.read(line('S', 8, 4), line('M', 5, 4))).toEqual([line('S', 8, 1), line('M', 5, 4)]);
});

test('what is no longer on offer goes, and the rest of the line stays', () => {
  const form = open([line('S'), line('M')], (entered, { place }) => ({ ...entered, place }));
  form.enter(0, { quantity: 3, place: 'A1' });
  expect(form.read({ ...line('S'), place: 'B1' })).toEqual([{ ...line('S', 10, 3), place: 'B1' }]);
});
