/*
 * Pins down how typed quantities are held, checked against limits and picked for sending, with a
 * roll's stock as its limit. Tests vary one shared rule by spreading it, and a spy answers in
 * place of the real dialog.
 */
import { dialogs } from '@/notices/dialogs';

import { meansDecimals } from './decimals';
import { passedLimits, quantitiesToSend, type QuantityRule, withQuantity } from './quantities';

interface Roll {
  id: number;
  soLuong_Ton: number;
  soLuong_Xuat: number | string;
}

const rule: QuantityRule<Roll> = {
  field: 'soLuong_Xuat',
  limitsOf: ({ soLuong_Ton }) => [{ most: soLuong_Ton, note: `Tối đa: ${soLuong_Ton}` }],
  refusal: 'Nhập quá số lượng',
};

const roll = (id: number, soLuong_Ton: number, soLuong_Xuat: Roll['soLuong_Xuat']): Roll => ({
  id,
  soLuong_Ton,
  soLuong_Xuat,
});

test('lines with a quantity are sent as they were typed', () => {
  const lines = [roll(1, 50, '12.5'), roll(2, 50, 0), roll(3, 50, 20)];
  expect(quantitiesToSend(lines, rule)).toEqual({ lines: [lines[0], lines[2]], refusal: undefined });
  expect(quantitiesToSend(lines, { ...rule, sendsZeros: true }).lines).toEqual(lines);
});

// A quantity of 0 passes even a negative limit, so the line with stock -20 doesn't block sending.
test.each([
  ['the whole stock', 8.3, 8.2 + 0.1, false],
  ['a millimetre more', 12.5, '12.501', true],
  ['nothing, where more was taken than planned', -20, 0, false],
])('%s', (_, stock, quantity, refused) => {
  const line = roll(1, stock, quantity);
  expect(passedLimits(line, rule)).toHaveLength(Number(refused));
  expect(quantitiesToSend([line], rule).refusal).toBe(refused ? rule.refusal : undefined);
  // Without a `refusal` text in the rule, a passed limit doesn't stop the sending.
  expect(quantitiesToSend([line], { ...rule, refusal: undefined }).refusal).toBeUndefined();
});

// The text '5.' has to survive, as a number would drop the point while decimals are still being
// typed.
test('pieces are held as numbers, lengths as texts, an emptied field as 0', () => {
  const typed = (text: string, whole: boolean) =>
    withQuantity(roll(1, 9, 1), { ...rule, whole }, text).soLuong_Xuat;
  expect([typed('05', true), typed('', true), typed('5.', false), typed('', false)]).toEqual([5, 0, '5.', 0]);
});

test('asks about an input that looks like thousands, and sends it only if the user confirms', async () => {
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  // None of these match: '0.500' starts with a zero, '1234.500' has four digits before the point,
  // and 1.5 isn't a string.
  expect(await meansDecimals(['12.5', '0.500', '1500', '1234.500', 1.5, 0, undefined])).toBe(true);
  expect(ask).not.toHaveBeenCalled();
  // Only '1.500' is doubtful; without its point it reads as 1,500.
  expect(await meansDecimals(['20', '1.500'])).toBe(false);
  expect(ask.mock.calls[0][1]).toContain('1.5 chứ không phải 1,500');
});
