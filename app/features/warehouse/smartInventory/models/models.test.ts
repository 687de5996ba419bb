/*
 * Tests the clean-up of a new model's code.
 */
import { newModel } from './rules';

test('a new code loses its commas with the blanks behind them', () =>
  expect(newModel({ modelNo: 'AB, 12, C D,E', soLuong_Max: '1500' })).toEqual({
    modelNo: 'AB12C D,E',
    soLuong_Max: '1500',
  }));
